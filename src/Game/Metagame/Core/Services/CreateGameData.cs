using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.Services;

/// <summary>Parameters for creating a new game.</summary>
public sealed class CreateGameData
{
    public string? Nickname { get; set; }

    public string? DeviceId { get; set; }

    public ApplicationStoreName ApplicationStore { get; set; }

    public string? ClientVersion { get; set; }
}
