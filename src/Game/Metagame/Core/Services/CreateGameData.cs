using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.Services;

/// <summary>What a new game is made for.</summary>
public sealed class CreateGameData
{
    public string? Nickname { get; set; }

    public string? DeviceId { get; set; }

    public ApplicationStoreName ApplicationStore { get; set; }

    public string? ClientVersion { get; set; }
}
