using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Timeline;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;
using Skyline.Missions.Cutscenes.Providers;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;

namespace Skyline.Missions.Cutscenes.Rebinders;

/// <summary>Lets a live unit play a placeholder's part, or hides it and puts it where the placeholder ends.</summary>
public sealed class UnitRebinder : AbstractUnitRebinder
{
    private IHeroesSquadService _squad = null!;
    private UnitTransformFollower _follower = null!;
    private bool _shouldRestorePreviousCharacter;
    private AnimatorCulling? _savedCulling;

    /// <summary>The placeholder plays the cutscene, and the unit only takes its last place.</summary>
    public bool BindOnlyFinalPosition { get; init; }

    public required SceneObject Root { get; init; }

    /// <summary>The placeholder's model.</summary>
    public required Animator Skin { get; init; }

    /// <summary>Fired on the unit at the start and at the end.</summary>
    public AnimatorTriggerInfo? FinalAnimation { get; init; }

    /// <summary>The hero who has to play the part; null lets the current one play it.</summary>
    public CharacterId? CharacterId { get; init; }

    public override void Rebind(TimelineDirector director)
    {
        // The switch comes first, because it replaces the unit.
        _shouldRestorePreviousCharacter = !BindOnlyFinalPosition && UnitProvider is CutscenePlayerUnitProvider && CharacterId is { } hero
            && _squad.TrySelectMember(hero) == SelectSquadHeroResponse.Success;

        var unit = Unit;
        TakeOver(unit);
        if (BindOnlyFinalPosition)
        {
            unit.IsActive = false;
            unit.State.Attributes.TryApply(UnitAttributesUtility.Invisible);
            return;
        }

        var skin = unit.Animator.SkinTransform!;
        skin.LocalPosition = Skin.Object.LocalPosition;
        skin.LocalRotation = Quaternion.Identity;
        CutsceneRebindUtility.Rebind(director, Root, unit.Body.Transform);
        CutsceneRebindUtility.Rebind(director, Skin, CutsceneRebindUtility.GetObjectAnimator(skin));
        _savedCulling = unit.Animator.AnimatorCullingMode;
        unit.Animator.AnimatorCullingMode = AnimatorCulling.Never;
    }

    public override void Complete()
    {
        if (UnitProvider.Unit is { IsExist: true } unit)
        {
            Release(unit);
            if (_shouldRestorePreviousCharacter && _squad.PreviousCharacterId is { } previous)
            {
                _squad.TrySelectMember(previous);
            }

            PlayFinalAnimation(Unit);
        }

        Root.IsActive = false;
    }

    protected override void OnPrepare(Container container)
    {
        base.OnPrepare(container);
        _squad = container.Resolve<IHeroesSquadService>();
        _follower = container.Resolve<UnitTransformFollower>();
        Root.IsActive = BindOnlyFinalPosition;
    }

    private void TakeOver(IUnit unit)
    {
        // The cutscene may begin in the middle of a move, on a wall or on a perch.
        unit.CombatManager.InterruptAll();
        unit.State.Attributes.TryApply(UnitAttributesUtility.CinematicPlaying);
        UnitUtils.LetGoOfWall(unit);
        unit.State.Attributes.TryRemove(UnitAttributesUtility.SittingAttributes);

        unit.Body.Transform!.SetPositionAndRotation(Root.Position, Root.Rotation);
        unit.Movement.DisableRootMotion = true;
        PlayFinalAnimation(unit);
    }

    private void Release(IUnit unit)
    {
        unit.Animator.AnimatorCullingMode = _savedCulling ?? unit.Animator.AnimatorCullingMode;
        unit.Body.MoveToAnimator();
        unit.State.Attributes.TryRemove(UnitAttributesUtility.CinematicPlaying);
        unit.Movement.DisableRootMotion = false;
        if (BindOnlyFinalPosition)
        {
            unit.IsActive = true;
            unit.Body.Transform!.SetPositionAndRotation(Skin.Object.Position, Skin.Object.Rotation);
            unit.State.Attributes.TryRemove(UnitAttributesUtility.Invisible);
        }

        _follower.Reset();
    }

    private void PlayFinalAnimation(IUnit unit)
    {
        if (FinalAnimation is { } animation)
        {
            unit.Animator.SetTrigger(animation);
        }
    }
}
