using Skyline.Presentation.Animation;

namespace Skyline.Combat.Reactions;

/// <summary>The unit is wrapped in web.</summary>
public sealed class WebDisableReactionData : UnitReactionData
{
    /// <summary>Seconds of the whole effect, before the unit's resistance.</summary>
    public float DisableDuration { get; set; }

    public AnimatorTriggerInfo StunnInfo { get; set; } = new();

    public AnimatorTriggerInfo IdleInfo { get; set; } = new();

    public AnimatorTriggerInfo IdleExitInfo { get; set; } = new();

    /// <summary>The cocoon's mesh.</summary>
    public AvatarMeshElement AvatarMeshElement { get; set; }
}
