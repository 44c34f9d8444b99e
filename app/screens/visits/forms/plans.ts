/** The consultation plans of an inviter's own appointments: the kind of their forms, and the function that they belong to. */
export const MY_PLAN = { routeId: 'MyVisitConsultationPlan', parentId: 'MyVisit' };
