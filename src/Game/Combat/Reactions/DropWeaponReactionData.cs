using System.Numerics;

namespace Skyline.Combat.Reactions;

/// <summary>The unit loses its weapon.</summary>
public sealed class DropWeaponReactionData : UnitReactionData
{
    public bool DestroyWeapon { get; set; }

    public Vector3 DropForce { get; set; }

    public bool DropAll { get; set; }
}
