using Velmora.Bench;

// Run it alone on the machine, in Release: dotnet run --project bench -c Release
LayoutBench.Run();
DemoBench.Run();
