using System.Numerics;
using Skyline.Metagame.Features.Heroes;

namespace Skyline.Units.Player;

/// <summary>Creates the player unit for a squad member.</summary>
public interface IPlayerFactory
{
    void SpawnPlayer(IHeroSquadMember squadMember);

    /// <summary>Replaces the current hero.</summary>
    void RegeneratePlayer(IHeroSquadMember squadMember, Vector3 position, Quaternion rotation);

    void DestroyPlayer(bool resetCamera);
}
