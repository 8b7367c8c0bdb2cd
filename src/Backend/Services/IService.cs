namespace Velmora.Backend.Services;

/// <summary>Some of the addresses at which the game's servers answer. Each stands in the list of <see cref="Server.BackendServer"/>.</summary>
internal interface IService
{
    void Map(IEndpointRouteBuilder routes);
}
