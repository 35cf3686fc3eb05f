using System.Numerics;
using Skyline.Combat.Life;
using Skyline.Combat.Projectiles;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Effects;
using Skyline.Presentation.Webs;
using Skyline.Utilities.Diagnostics;
using Skyline.Utilities.Pools;

namespace Skyline.Presentation.Animation;

/// <content>Skins, attached effects and camera requests.</content>
public abstract partial class AbstractUnitAnimator
{
    /// <summary>Where a foot stands above its object, for a body of common size.</summary>
    private const float FootHeight = 0.13f;

    private readonly List<SkinnedRenderer> _selectedMeshes = [];
    private readonly List<Renderer> _activeRenderers = [];
    private SkinnedRenderer? _selectedSkin;
    private Highlight? _outline;
    private EffectPlacement _placement = null!;
    private EffectsPoolsManger _effectsPoolsManger = null!;
    private ICameraManager _cameraManager = null!;
    private IGameSettingsConfiguration _gameSettingsConfiguration = null!;

    /// <summary>The available skins, one shown at a time; may be empty.</summary>
    public IReadOnlyList<SceneObject> SkinVariants { get; init; } = [];

    /// <summary>Optional mesh parts that can be shown and hidden.</summary>
    public IReadOnlyList<AvatarElementContainer> ElementContainers { get; init; } = [];

    public SceneObject? SkinTransform => IsAlive ? Object : null;

    public SkinnedRenderer? SelectedSkin => _selectedSkin ??= Object.GetInChildren<SkinnedRenderer>();

    public IReadOnlyList<SkinnedRenderer> SelectedSkinMeshes => _selectedMeshes;

    public SkinnedRenderer[] SelectedSkins
    {
        get
        {
            var skins = new List<SkinnedRenderer>();
            Object.CollectInChildren(skins);
            return [.. skins];
        }
    }

    public IReadOnlyList<Renderer> ActiveRenderers
    {
        get
        {
            // Weapons and whatever else a unit carries come and go.
            _activeRenderers.Clear();
            Object.CollectInChildren(_activeRenderers);
            return _activeRenderers;
        }
    }

    public Vector3 FootPosition => Object.Position + Maths.Up * (FootHeight * Object.Scale.Y);

    public Vector3 BodyPosition => GetBone(HumanBone.Chest)?.Position ?? Vector3.Zero;

    protected IGameFeaturesConfiguration GameFeaturesConfiguration { get; private set; } = null!;

    protected IWebSpawner WebSpawner { get; private set; } = null!;

    private SceneObject? MainCamera => Runtime.Cameras.Output.Object;

    [Inject]
    public void Construct(
        EffectsPoolsManger effectsPoolsManger,
        ICameraManager cameraManager,
        IGameFeaturesConfiguration gameFeaturesConfiguration,
        IGameSettingsConfiguration gameSettingsConfiguration,
        IWebSpawner webSpawner)
    {
        _effectsPoolsManger = effectsPoolsManger;
        _cameraManager = cameraManager;
        GameFeaturesConfiguration = gameFeaturesConfiguration;
        _gameSettingsConfiguration = gameSettingsConfiguration;
        WebSpawner = webSpawner;
        _placement = new EffectPlacement(this, Object);
    }

    public void SelectSkin(int index)
    {
        _selectedMeshes.Clear();
        for (var i = 0; i < SkinVariants.Count; i++)
        {
            SkinVariants[i].IsActive = i == index;
        }

        if (index >= 0 && index < SkinVariants.Count && SkinVariants[index].Get<SkinnedRenderer>() is { } skin)
        {
            _selectedSkin = skin;
            _selectedMeshes.Add(skin);
        }
    }

    public void SetElementState(AvatarMeshElement element, bool state)
    {
        foreach (var container in ElementContainers)
        {
            if (container.Type == element)
            {
                container.Element.IsActive = state;
            }
        }
    }

    public AvatarElementContainer? GetElementContainer(AvatarMeshElement element)
    {
        foreach (var container in ElementContainers)
        {
            if (container.Type == element)
            {
                return container;
            }
        }

        return null;
    }

    public SceneObject? GetBone(HumanBone bone) => IsExist ? Animator!.GetBone(bone) : null;

    /// <summary>Finds a bone or other child by name; "Root" is the model itself.</summary>
    public SceneObject? GetBone(string customBone)
    {
        if (!IsExist)
        {
            return null;
        }

        return customBone == EffectPlacement.RootBone ? Object : Animator!.GetBone(customBone) ?? Object.FindDescendant(customBone);
    }

    public SceneObject? CreateEffect(EffectPreset? preset) => preset is null
        ? null
        : _effectsPoolsManger.RetrieveElement<EffectPoolableElement>(preset.Effect.Tag, element =>
            element.Lifetime = preset.Lifetime)?.Object;

    public EffectPoolableElement? CreateAndPlayEffect(EffectPreset? preset) => _placement.Play(preset, _effectsPoolsManger);

    public void ShowHitEffect(string effectName) =>
        _effectsPoolsManger.RetrieveElement<EffectPoolableElement>(effectName, element => PutOnBody(element, null));

    public void ShowHitEffect(string effectTag, HumanBone bone) =>
        _effectsPoolsManger.RetrieveElement<EffectPoolableElement>(effectTag, element => PutOnBody(element, GetBone(bone)));

    public void ShowRestoreHealthEffect(RestoreHealthMethod method)
    {
        switch (method)
        {
            case RestoreHealthMethod.PickUp:
                ShowEffect(SpawnerConstants.HealthEffect, BodyPosition);
                break;
            case RestoreHealthMethod.Vampirism:
                ShowEffect(SpawnerConstants.VampirismEffect, BodyPosition);
                break;
        }
    }

    public void ShowDustEffectLand() => ShowEffect(SpawnerConstants.DustLandEffect, FootPosition);

    public void ShowEffect(string effectName, Vector3 position)
    {
        if (PoolsManager.Instance?.RetrieveElement<ProgressivePoolObject>(effectName) is { } effect)
        {
            effect.Object.Position = position;
        }
    }

    public void SetOutline(bool isEnabled)
    {
        if (_gameSettingsConfiguration.IsEnemyOutlined && (_outline ??= Object.Get<Highlight>()) is { } outline)
        {
            outline.IsOutlined = isEnabled;
        }
    }

    public void SetCameraToGameState()
    {
        var type = Unit is { State.InBattle.Value: true } ? CameraType.Battle : CameraType.Game;
        if (_cameraManager.GetCamera(type) is { } camera)
        {
            _cameraManager.ResetCameraPosition(camera);
        }

        DevLogs.Log($"Called game camera type:{type}");
    }

    public void CompleteCameraBlend() => _cameraManager.CompleteCurrentBlend();

    public void CamShake(float intensity)
    {
        if (intensity > 0f)
        {
            _cameraManager.PlayerCamera.Shake(intensity);
        }
    }

    public void EulerShake(EulerShakeSettings settings)
    {
        if (settings is { Scale: > 0f, Duration: > 0f })
        {
            _cameraManager.PlayerCamera.Shake(settings.Scale, settings.Duration);
        }
    }

    public void SlowMotion(float duration) => MainCamera?.Get<CamSlowMotionDelay>()?.StartSlowMotionDelay(duration);

    public void SlowMotion(SlowMotionSettings settings) => MainCamera?.Get<CamSlowMotionDelay>()?.StartSlowMotion(settings);

    public void Zoom(ZoomSettings settings) => MainCamera?.Get<CameraZoomController>()?.Zoom(settings);

    private void PutOnBody(EffectPoolableElement effect, SceneObject? parent)
    {
        effect.Object.SetParent(parent);
        effect.Object.Position = BodyPosition;
    }
}
