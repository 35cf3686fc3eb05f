using System.Numerics;
using Skyline.Metagame.Features.Heroes;

namespace Skyline.Units.Player;

/// <summary>Makes the player's hero out of a member of the squad.</summary>
public interface IPlayerFactory
{
    void SpawnPlayer(IHeroSquadMember squadMember);

    /// <summary>Puts another hero in the place of the present one.</summary>
    void RegeneratePlayer(IHeroSquadMember squadMember, Vector3 position, Quaternion rotation);

    void DestroyPlayer(bool resetCamera);
}
