using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Search;
using Skyline.Skills.Framework.States;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Traversal.Teleporting;

/// <summary>Makes a unit vanish and reappear near its target, facing it.</summary>
public sealed class TeleportationSkill(
    IUnit unit, TeleportationSkillModel data, IConfigProviderService configProviderService, ISkillPositionsProvider positionsProvider)
    : AbstractActiveSkill<TeleportationSkillModel>(unit, data, configProviderService)
{
    protected override void OnUse(ButtonState buttonState)
    {
        RegisterAnimatorEvents();
        Show();
        Unit.State.Attributes.TryApply(Data.Attributes);
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        Unit.Movement.StopMove();
        Unit.Animator.ResetAllTriggers();
        yield return Wait.EndOfFrame;
        yield return Play(Data.TpBeginAnimation);
        ReplaceMaterial();
        yield return Wait.Seconds(Data.ReleaseUnitDelay);
        IUnit[] targets = [.. FoundTargets.Where(static target => target.IsExist)];
        foreach (var position in positionsProvider.GetPosition(targets).Take(1))
        {
            Jump(position);
        }

        yield return null;
        StateMachine.Enter<TurnToTarget, SceneObject?>(targets.FirstOrDefault()?.Body.Transform);
        yield return Play(Data.TpCompleteAnimation);
        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        UnregisterAnimatorEvents();
        Show();
        Unit.State.Attributes.TryRemove(Data.Attributes);
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == Data.HideMeshEvent)
        {
            Unit.State.Attributes.TryApply(UnitAttributesUtility.Invisible);
        }

        if (eventName == Data.ShowMeshEvent)
        {
            Show();
        }
    }

    private IEnumerator Play(AnimatorTriggerInfo animation) => StateMachine.Enter<PlayAnimation, AnimatorTriggerInfo>(animation).Play();

    /// <summary>Walls stop the jump; units don't, or the target itself would be in the way to its back.</summary>
    private void Jump(Vector3 position)
    {
        UnitUtils.UseTransparentLayer(UnitBody);
        UnitBody.ForceMoveTo(position);
        UnitUtils.RestoreLayer(Unit);
    }

    private void ReplaceMaterial()
    {
        if (Data.SkinMaterial is { } material)
        {
            foreach (var mesh in Unit.Animator.SelectedSkinMeshes)
            {
                mesh.Material = material;
            }
        }
    }

    private void Show()
    {
        if (!Data.HideMeshOnComplete)
        {
            Unit.State.Attributes.TryRemove(UnitAttributesUtility.Invisible);
        }
    }
}
