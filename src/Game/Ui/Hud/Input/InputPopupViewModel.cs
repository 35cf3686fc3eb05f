using System.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.SkillButtons;

namespace Skyline.Ui.Hud.Input;

/// <summary>The on-screen controls: movement stick, camera area and skill buttons.</summary>
public sealed class InputPopupViewModel : PopupViewModelBase
{
    [DataBinding("IsJoystickStatic")]
    public IReactiveProperty<bool> IsJoystickStatic { get; } = new ReactiveProperty<bool>();

    [DataBinding("JoystickPosition")]
    public IReactiveProperty<Vector2> JoystickPosition { get; } = new ReactiveProperty<Vector2>();

    /// <summary>The on-screen stick's direction.</summary>
    public IReactiveProperty<Vector2> Direction { get; } = new ReactiveProperty<Vector2>();

    /// <summary>This frame's drag on the camera area.</summary>
    public IReactiveProperty<Vector2> Rotation { get; } = new ReactiveProperty<Vector2>();

    public IReactiveProperty<bool> IsScreenTouched { get; } = new ReactiveProperty<bool>();

    [DataBinding("Skill")]
    public IReactiveCollection<SkillInputViewModel> Skills { get; } = new ReactiveCollection<SkillInputViewModel>();

    [CommandBinding("Clear")]
    public IActionCommand Clear { get; } = new ActionCommand();

    [CommandBinding("SetAllButtonsEnabled")]
    public IActionCommand SetAllButtonsEnabled { get; } = new ActionCommand();

    /// <summary>Disables the skill buttons and the stick, and with them their keys.</summary>
    [CommandBinding("SetAllButtonsDisabled")]
    public IActionCommand SetAllButtonsDisabled { get; } = new ActionCommand();

    /// <summary>Enables the buttons of the given skill families; the others keep their state.</summary>
    [CommandBinding("SetButtonsEnabled")]
    public INotifyCommand<IReadOnlyList<string>> SetButtonsEnabled { get; } = new NotifyCommand<IReadOnlyList<string>>();

    [CommandBinding("ShowHeroSenseButton")]
    public IActionCommand ShowHeroSenseButton { get; } = new ActionCommand();

    [CommandBinding("FindObjectOfInterest")]
    public INotifyCommand<bool> FindObjectOfInterest { get; } = new NotifyCommand<bool>();

    [CommandBinding("PlayHeroSenseButtonAnimation")]
    public INotifyCommand<bool> PlayHeroSenseButtonAnimation { get; } = new NotifyCommand<bool>();

    public IActionCommand OnHeroSenseButtonClick { get; } = new ActionCommand();

    public IActionCommand PlayHaptic { get; } = new ActionCommand();

    public IActionCommand OnRotationJoystickUp { get; } = new ActionCommand();

    public IActionCommand OnRotationJoystickDown { get; } = new ActionCommand();

    public IActionCommand OnRotationJoystickMoving { get; } = new ActionCommand();

    /// <summary>The camera area was clicked without a drag.</summary>
    public IActionCommand OnRotationJoystickClick { get; } = new ActionCommand();
}
