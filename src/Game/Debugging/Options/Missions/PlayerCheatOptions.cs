using Skyline.Engine.Debugging;
using Skyline.Units.Attributes;
using Skyline.Units.Player;

namespace Skyline.Debugging.Options.Missions;

/// <summary>Kills the hero.</summary>
[DebugCategory("Player", 7)]
public sealed class PlayerCheatOptions(IPlayerProvider players) : ICheatOptions
{
    [DebugOption("KillPlayer")]
    public void KillPlayer()
    {
        if (players.Player is { IsExist: true } player)
        {
            player.State.Attributes.TryApply(UnitAttributesUtility.Dying);
            player.DeathHandler.Death();
        }
    }
}
