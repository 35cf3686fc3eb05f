using System.Numerics;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Effects;
using Skyline.Units;

namespace Skyline.Presentation.Animation;

/// <summary>Positions effects on a model according to their presets.</summary>
internal sealed class EffectPlacement(IUnitAnimator animator, SceneObject model)
{
    public const string RootBone = "Root";

    /// <summary>How far a body without a unit is taken to stand above the ground.</summary>
    private const float DefaultSkinWidth = 0.04f;

    private readonly List<ParticleEffect> _particles = [];

    private IUnit? Unit => field ??= model.GetInParents<IUnit>();

    private SceneObject? Body => Unit is { IsExist: true, Body.Transform: { } body } ? body : null;

    public EffectPoolableElement? Play(EffectPreset? preset, EffectsPoolsManger pools)
    {
        if (preset is null)
        {
            return null;
        }

        // Resolved before taking from the pool, so that a wrong name leaks nothing. It must not cost the hit that follows either.
        if (FindAnchor(preset) is not { } anchor)
        {
            Log.Error($"Can't find bone {preset.NonHumanoidBone} for {preset.Name} effect");
            return null;
        }

        return pools.RetrieveElement<EffectPoolableElement>(preset.Effect.Tag, element => Place(element, preset, anchor));
    }

    private SceneObject? FindAnchor(EffectPreset preset) =>
        preset.NonHumanoidBone.Length > 0 ? animator.GetBone(preset.NonHumanoidBone) : animator.GetBone(preset.Bone);

    private void Place(EffectPoolableElement element, EffectPreset preset, SceneObject anchor)
    {
        BindToMesh(element, preset);
        element.Lifetime = preset.Lifetime;
        element.UseRealTime = preset.UseRealtime;
        var effect = element.Object;
        effect.SetParent(preset.AttachToBoneRotation ? anchor : preset.AttachToBoneTranslation ? Body ?? model : null);
        if (preset.SetScale)
        {
            effect.LocalScale = preset.Scale;
        }

        Move(effect, preset, anchor);
        Turn(effect, preset, anchor);
    }

    private void Move(SceneObject effect, EffectPreset preset, SceneObject anchor)
    {
        var skinWidth = Unit is null ? DefaultSkinWidth : CharacterController.SkinWidth;
        var start = preset.NonHumanoidBone == RootBone ? Maths.Up * skinWidth : Vector3.Zero;
        var goesWithBody = preset.AttachToBoneTranslation && Body is not null;
        if (preset.UseLocalParameters)
        {
            effect.LocalPosition = goesWithBody ? preset.Offset : start;
        }
        else
        {
            effect.Position = anchor.Position + start;
        }

        if (!goesWithBody)
        {
            effect.Position += preset.Offset;
        }
        else if (!preset.UseLocalParameters)
        {
            effect.Position += Vector3.Transform(preset.Offset, Body!.Rotation);
        }
    }

    private void Turn(SceneObject effect, EffectPreset preset, SceneObject anchor)
    {
        if (preset is { BoneRotation: true, UseLocalParameters: true })
        {
            effect.LocalRotation = Quaternion.Identity;
        }
        else
        {
            effect.Rotation = preset.BoneRotation ? anchor.Rotation : (Body ?? model).Rotation;
        }

        effect.LocalRotation *= Maths.Euler(preset.Rotation);
    }

    private void BindToMesh(EffectPoolableElement element, EffectPreset preset)
    {
        var mesh = preset.UseUnitMesh ? animator.SelectedSkin
            : preset.UseCustomMesh && preset.CustomMeshName.Length > 0 ? FindMesh(preset.CustomMeshName)
            : null;
        if (mesh is null)
        {
            return;
        }

        _particles.Clear();
        element.Object.CollectInChildren(_particles, includeInactive: true);
        _particles.ForEach(particles => particles.SetSkinnedMesh(mesh));
    }

    private SkinnedRenderer? FindMesh(string name) => Array.Find(animator.SelectedSkins, skin => skin.Object.Name == name);
}
