using Skyline.Engine.Animation;
using Skyline.Engine.Timeline;
using Skyline.Presentation.Webs.Timeline;

namespace Skyline.Missions.Cutscenes.Rebinders;

/// <summary>Moves a link of the template onto a unit's humanoid bone.</summary>
public sealed class PositionLinkRebinder : AbstractUnitRebinder
{
    public required PositionLink TargetPositionLink { get; init; }

    public HumanBone PositionLinkBone { get; init; }

    public override void Rebind(TimelineDirector director) => TargetPositionLink.Anchor = Unit.Animator.GetBone(PositionLinkBone)!;
}
