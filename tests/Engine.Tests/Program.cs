using Velmora.Engine.Tests.Storage;

// The test runner loads this assembly and never comes here. Tests start it when they need a process that they can kill.
if (args is ["flush", var folder]) FlushingProcess.Run(folder);
