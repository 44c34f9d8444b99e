export { openFile as openDatabase } from './preparedStatements';
