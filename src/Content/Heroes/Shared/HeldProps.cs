using System.Numerics;
using Skyline.Combat.Weapons;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Heroes.Shared;

/// <summary>What a skill puts into a hero's right hand for its own length, such as a torch or a stone.</summary>
public static class HeldProps
{
    /// <param name="name">Of the preset and its object.</param>
    /// <param name="position">From the wrist; the fingers point along -y.</param>
    /// <param name="buildModel">Builds what is seen.</param>
    public static WeaponPreset Create(string name, Vector3 position, Func<SceneObject> buildModel) => new(name)
    {
        WeaponRightHand = new Template<WeaponController>(name, () =>
        {
            var prop = buildModel();
            prop.Add(new BoxCollider { Size = new Vector3(0.1f) });
            prop.Add(new SphereCollider { Radius = 0.1f, IsTrigger = true });
            prop.Add(new PhysicsBody { IsKinematic = true });
            return prop.Add(new MeleeWeapon()).Object;
        })
        { Position = position },
    };
}
