using Skyline.Engine.Animation;
using Skyline.Presentation.Webs;
using Skyline.Units;

namespace Skyline.Skills.Combat.Webs;

/// <summary>Strand helpers of the web skills.</summary>
internal static class WebSpawnerExtensions
{
    /// <summary>Shoots a strand from a unit's right hand to a target's chest; null if the target is gone.</summary>
    public static IWebRenderer? ShootAt(this IWebSpawner spawner, IUnit unit, IUnit? target)
    {
        if (target is not { IsExist: true } || target.GetChest() is not { } chest
            || unit.Animator.GetBone(HumanBone.RightHand) is not { } hand)
        {
            return null;
        }

        var web = spawner.Spawn();
        web.Shoot(hand, chest);
        return web;
    }
}
