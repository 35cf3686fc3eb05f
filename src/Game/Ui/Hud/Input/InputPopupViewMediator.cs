using System.Numerics;
using Skyline.Configuration;
using Skyline.Configuration.Settings;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework.Usage;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.SkillButtons;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.Utilities;

namespace Skyline.Ui.Hud.Input;

/// <summary>Connects the on-screen controls to the input manager, and the look input to the camera.</summary>
public sealed class InputPopupViewMediator(
    IWindowModelsFactory windowModelsFactory,
    IInputManager inputManager,
    IConfigProviderService configProvider,
    IAttackPowerConfiguration attackPowerConfiguration,
    IPlayerProvider playerProvider,
    ICameraManager cameraManager,
    IGameFeaturesConfiguration gameFeatures,
    IGameSettingsConfiguration gameSettings,
    IHeroSenseConfiguration heroSenseConfiguration,
    IRotationInput rotationInput,
    IInputFocus inputFocus) : IViewMediator, INeedInitialize, ITick
{
    private readonly DisposableGroup _listeners = new();
    private InputPopupViewModel _inputViewModel = null!;
    private HeroSkillButtons? _skillButtons;
    private HeroSenseButton? _senseButton;
    private bool _isActive;

    public void Initialize()
    {
        _inputViewModel = windowModelsFactory.Build<InputPopupViewModel>(asSingle: true);
        _inputViewModel.TryShow.AddListener(_ => Enable());
        _inputViewModel.Hide.AddListener(_ => Disable());
        _inputViewModel.OnRotationJoystickClick.AddListener(() => inputFocus.SetCaptured(true));
    }

    public void Enable()
    {
        if (_isActive)
        {
            return;
        }

        _inputViewModel.Show.Execute(null);
        _inputViewModel.IsJoystickStatic.Value = gameFeatures.IsStaticJoystickEnabled;
        _inputViewModel.JoystickPosition.Value = gameSettings.JoystickPosition;
        SetPlayer(playerProvider.Player);
        playerProvider.OnSpawnPlayer += SetPlayer;
        _isActive = true;
        _inputViewModel.Direction.Subscribe(direction => inputManager.Input.Value = direction).AddTo(_listeners);
        rotationInput.Swipe.SubscribeEachFrame(ListenScreenSwipes).AddTo(_listeners);
    }

    public void Disable()
    {
        if (!_isActive)
        {
            return;
        }

        _isActive = false;
        inputManager.Input.Value = Vector2.Zero;
        _listeners.Dispose();
        ClearPlayerSkills();
        playerProvider.OnSpawnPlayer -= SetPlayer;

        // The camera keeps its last input, and would go on turning.
        ListenScreenSwipes(Vector2.Zero);
        cameraManager.IsControlledByJoystick = false;
    }

    public void Tick()
    {
        if (_isActive)
        {
            cameraManager.IsControlledByJoystick = rotationInput.IsScreenTouched.Value;
        }
    }

    private void SetPlayer(IUnit? player)
    {
        var hero = AssertUtils.Required(player, "_player");
        ClearPlayerSkills();
        var resources = configProvider.Get<UnitsSkillsDictionary>()!.GetDecoder(hero.Stats.Preset!).ActiveSkillsResources;
        _skillButtons = new HeroSkillButtons(_inputViewModel.Skills, hero, resources, inputManager, attackPowerConfiguration);
        _senseButton = gameFeatures.IsHeroSenseEnabled ? new HeroSenseButton(_inputViewModel, hero, heroSenseConfiguration) : null;
    }

    private void ClearPlayerSkills()
    {
        // The buttons go first: a held one still has to send its release.
        _inputViewModel.Clear.Execute();
        _inputViewModel.Skills.Clear();
        _skillButtons?.Dispose();
        _skillButtons = null;
        _senseButton?.Dispose();
        _senseButton = null;
    }

    private void ListenScreenSwipes(Vector2 swipe) => cameraManager.PlayerCamera.AxisRotationsInput = swipe;
}
