using Skyline.Engine.Rendering;
using Skyline.Units;

namespace Skyline.Skills.Framework.Passive.Defence;

/// <summary>Base of the passive skills that show as a glow over the unit's body.</summary>
public abstract class CameraEffectAbstractPassiveSkill<T>(T model, IUnit unit, Material material) : AbstractPassiveSkill<T>(model, unit)
    where T : PassiveSkillModel
{
    protected const string EffectVisibility = "_EffectVisibility";

    private readonly List<SkinnedRenderer> _meshes = [];

    public bool IsActivated { get; private set; }

    /// <summary>This unit's own copy of the glow's material.</summary>
    protected Material Material { get; } = material.Copy();

    protected void ActivateEffect()
    {
        if (!IsActivated)
        {
            IsActivated = true;
            _meshes.AddRange(GetActiveUnitLOD0MeshRenderers());
            _meshes.ForEach(mesh => mesh.Overlays.Add(Material));
        }
    }

    protected void DisableEffect()
    {
        IsActivated = false;
        _meshes.ForEach(mesh => mesh.Overlays.Remove(Material));
        _meshes.Clear();
    }

    /// <summary>The body is on the model's root object, and its gear on the children.</summary>
    private IEnumerable<SkinnedRenderer> GetActiveUnitLOD0MeshRenderers() => Unit.Animator.SkinTransform is { } skin
        ? skin.Children.Prepend(skin)
            .Where(static part => part.IsActive && part.Get<SkipMeshForCameraEffect>() is null)
            .Select(static part => part.Get<SkinnedRenderer>())
            .OfType<SkinnedRenderer>()
        : [];
}
