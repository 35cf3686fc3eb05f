using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Previews;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Presentation.Animation;
using Skyline.Units.Presets;

namespace Skyline.Presentation.Stands;

/// <summary>A small set, far from the city, with a camera and a place for one hero's model.</summary>
public abstract class StandBase : Component
{
    private static readonly Vector3 OutOfSight = Vector3.UnitZ * 100f;

    private Container _container = null!;
    private SceneObject? _model;

    public required OffscreenCamera StandCamera { get; init; }

    public required SceneObject CharacterRoot { get; init; }

    /// <summary>The move style of the hero's animations.</summary>
    public int WeaponStyle { get; init; }

    public Sprite? Picture => StandCamera.Picture;

    [Inject]
    public void Construct(Container container) => _container = container;

    public void SetActive(bool state) => StandCamera.Object.IsActive = state;

    public virtual void SetCharacterVisibility(bool state) => CharacterRoot.LocalPosition = state ? Vector3.Zero : OutOfSight;

    /// <summary>Replaces the model on the stand.</summary>
    protected IUnitAnimator PlaceModel(UnitPreset unitPreset, Skin skin)
    {
        if (_model is not null)
        {
            // A destroyed model is drawn until the frame ends, and both would stand in each other.
            _model.IsActive = false;
            _model.Destroy();
        }

        var config = unitPreset.StandConfig;
        var animator = _container.InstantiateTemplate(skin.Template, parent: CharacterRoot);
        if (skin.SkinIndex >= 0)
        {
            animator.SelectSkin(skin.SkinIndex);
        }

        _model = animator.SkinTransform!;
        _model.LocalScale = config.StandScale;
        _model.LocalPosition = config.StandPosition;
        _model.LocalRotation = Maths.Euler(config.StandRotation);
        _model.Require<Animator>().IsUnscaled = true;
        animator.AnimatorCullingMode = AnimatorCulling.Never;
        animator.SetStyles(new(config.Idle, config.Idle, WeaponStyle, UnitAnimationStyleType.Battle), startTrigger: true);
        SetLayer(_model, Runtime.Physics.Layers[StandCamera.Layer]);
        return animator;
    }

    /// <summary>Puts a whole tree on a layer.</summary>
    public static void SetLayer(SceneObject root, int layer)
    {
        root.Layer = layer;
        foreach (var child in root.Children)
        {
            SetLayer(child, layer);
        }
    }
}
