using Velmora.Bench;

// Run it alone on the machine, in Release: dotnet run --project bench -c Release
switch (args)
{
    case ["save-kills"]:
        SaveKills.Run(200);
        break;
    case ["save-player", var folder]:
        SaveKills.Play(folder);
        break;
    default:
        LayoutBench.Run();
        DemoBench.Run();
        SaveBench.Run();
        break;
}
