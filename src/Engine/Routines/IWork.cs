namespace Velmora.Engine.Routines;

/// <summary>A wait for something that goes on outside the frames, on a worker or another machine.</summary>
internal interface IWork : IWait;
