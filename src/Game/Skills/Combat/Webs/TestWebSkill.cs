/*
 * Shoots the configured strands all at once, waits for the slowest to fly and vanish, then
 * completes the skill. SkillSequence gathers the strands in a list, from which FinalizeSkill
 * destroys them, and the ForceMoving attribute set at the start is taken off there too.
 */
using System.Collections;
using Skyline.Configuration;
using Skyline.Engine.Coroutines;
using Skyline.Presentation.Input;
using Skyline.Presentation.Webs;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Combat.Webs;

/// <summary>A developer's tool: shoots strands straight ahead, to see how they look.</summary>
public sealed class TestWebSkill(IUnit unit, TestWebSkillModel data, IWebSpawner webSpawner, IConfigProviderService configProviderService)
    : AbstractActiveSkill<TestWebSkillModel>(unit, data, configProviderService)
{
    private readonly List<IWebRenderer> _webRenderers = [];

    protected override void OnUse(ButtonState buttonState) => StartSkillSequence();

    protected override IEnumerator SkillSequence()
    {
        Unit.State.Attributes.TryApply(UnitAttributesUtility.ForceMoving);
        var longest = 0f;
        foreach (var (spawnBone, distance, spawnDuration) in Data.WebList)
        {
            var (bone, web) = (Unit.Animator.GetBone(spawnBone)!, webSpawner.Spawn());
            web.Shoot(bone, bone.Position + UnitBody.Forward * distance);
            web.OnSpawnComplete += () => web.Destroy(Data.DespawnDelay);
            _webRenderers.Add(web);
            // The strands fly side by side, so only the longest counts: durations of 0.2 and 0.5
            // with a despawn delay of 1 give a wait of 1.5 seconds.
            longest = MathF.Max(longest, spawnDuration);
        }

        yield return Wait.Seconds(longest + Data.DespawnDelay);
        SkillComplete();
    }

    /// <summary>
    /// Destroys without a delay, so strands still in flight or vanishing do not outlast the skill.
    /// </summary>
    protected override void FinalizeSkill()
    {
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.ForceMoving);
        _webRenderers.ForEach(static web => web.Destroy());
        _webRenderers.Clear();
    }
}
