using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Scenes;
using Skyline.Missions.Phases.Spawning;
using Skyline.Units;

namespace Skyline.Content.Missions.Shared;

/// <summary>Puts something into an enemy's right hand, for the looks of it.</summary>
internal sealed record HeldThing(ITemplate Thing) : ISpawnBehaviour
{
    public void Apply(IUnit unit)
    {
        if (unit.Animator.GetBone(HumanBone.RightHand) is { } hand)
        {
            Runtime.Current.Scenes.Add(Thing.Build()).SetParent(hand, keepWorld: false);
        }
    }
}
