using Skyline.Engine.Animation;
using Skyline.Engine.Scenes;

namespace Skyline.Missions.Cutscenes.Rebinders;

/// <summary>Binds something on a live unit's bone in place of an object of the template.</summary>
public abstract class UnitBoneRebinder : AbstractUnitRebinder
{
    public required string TargetBone { get; init; }

    public required object SourceBone { get; init; }

    protected override object KeyObject => SourceBone;

    protected SceneObject Bone =>
        Unit.Animator.GetBone(TargetBone) ?? throw new InvalidOperationException($"{Unit.Stats.Preset.Id} has no bone '{TargetBone}'.");
}

/// <summary>Binds the animator on the bone.</summary>
public sealed class UnitBoneAnimatorRebinder : UnitBoneRebinder
{
    protected override object? TargetObject => Bone.Get<Animator>();
}

/// <summary>Binds the bone's scene object, which is also its transform.</summary>
public sealed class UnitBoneGameObjectRebinder : UnitBoneRebinder
{
    protected override object TargetObject => Bone;
}
