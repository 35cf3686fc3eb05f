using Skyline.Engine.Animation;
using Skyline.Engine.Timeline;
using Skyline.Presentation.Webs.Timeline;

namespace Skyline.Missions.Cutscenes.Rebinders;

/// <summary>Moves a link of the template onto a unit's bone, which may also be named by its path.</summary>
public sealed class UnitBoneToPositionLinkRebinder : AbstractUnitRebinder
{
    public required PositionLink Link { get; init; }

    public HumanBone TargetBone { get; init; }

    /// <summary>Used instead of the humanoid bone if it is set.</summary>
    public string? TargetBonePath { get; init; }

    public override void Rebind(TimelineDirector director) =>
        Link.Anchor = (TargetBonePath is null ? Unit.Animator.GetBone(TargetBone) : Unit.Animator.GetBone(TargetBonePath))
            ?? throw new InvalidOperationException($"{Unit.Stats.Preset.Id} has no bone '{TargetBonePath ?? $"{TargetBone}"}'.");
}
