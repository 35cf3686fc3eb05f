using System.Numerics;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.SkillButtons;

namespace Skyline.Ui.Hud.Input;

/// <summary>Holds the on-screen controls and copies their values to the view model every late frame.</summary>
public sealed class InputPopupView : PopupViewBase<InputPopupViewModel>
{
    private const float DisabledStickOpacity = 0.5f;

    public required VirtualJoystick Joystick { get; init; }

    public required RotationJoystick RotationJoystick { get; init; }

    public required HeroSenseInputView HeroSenseButton { get; init; }

    /// <summary>Only the first one is used.</summary>
    public required IReadOnlyList<SkillsViewVariant> SkillsViewVariants { get; init; }

    public bool IsJoystickStatic
    {
        set => Joystick.IsJoystickStatic = value;
    }

    public Vector2 JoystickPosition
    {
        set => Joystick.InitialAnchoredPosition = value;
    }

    private InputPopupSkillsViewVariant Layout => SkillsViewVariants[0].View;

    public void Clear()
    {
        Layout.ClearSlots();
        Layout.HidePreparedButtons();
        HeroSenseButton.Object.IsActive = false;
    }

    public void ShowHeroSenseButton() => HeroSenseButton.Object.IsActive = true;

    public void FindObjectOfInterest(bool isFound) => HeroSenseButton.IsSensing = isFound;

    public void PlayHeroSenseButtonAnimation(bool isPlaying) => HeroSenseButton.PlayAnimation(isPlaying);

    public void AddSkill(SkillInputViewModel model) => Layout.AddSkill(ComponentFactory, model);

    /// <summary>Required by the collection binding; buttons leave only through <see cref="Clear"/>.</summary>
    public void RemoveSkill(SkillInputViewModel model)
    {
    }

    public void SetAllButtonsEnabled()
    {
        Layout.SetAllButtonsEnabled();
        Joystick.IsInteractable = true;
        Joystick.Group.Opacity = 1f;
    }

    public void SetAllButtonsDisabled()
    {
        Layout.SetAllButtonsDisabled();
        Joystick.PointerUp();
        Joystick.IsInteractable = false;
        Joystick.Group.Opacity = DisabledStickOpacity;
    }

    public void SetButtonsEnabled(IReadOnlyList<string> families) => Layout.SetButtonsEnabled(families);

    public void ResetButtons() => Layout.ResetButtons();

    public override void Hide(Action? completeAction)
    {
        Joystick.PointerUp();
        RotationJoystick.PointerUp();
        CopyControls();
        ResetButtons();
        base.Hide(completeAction);
    }

    protected override void OnBind()
    {
        HeroSenseButton.Button.Clicked += ViewModel.OnHeroSenseButtonClick.Execute;
        HeroSenseButton.OnPlayHaptic += ViewModel.PlayHaptic.Execute;
        RotationJoystick.OnDown += ViewModel.OnRotationJoystickDown.Execute;
        RotationJoystick.OnUp += ViewModel.OnRotationJoystickUp.Execute;
        RotationJoystick.OnMoving += ViewModel.OnRotationJoystickMoving.Execute;
        RotationJoystick.OnClick += ViewModel.OnRotationJoystickClick.Execute;
    }

    protected override void OnLateFrame() => CopyControls();

    private void CopyControls()
    {
        ViewModel.Direction.Value = Joystick.Direction;
        ViewModel.Rotation.Value = RotationJoystick.InputRotation;
        ViewModel.IsScreenTouched.Value = RotationJoystick.IsDrag;
        RotationJoystick.InputRotation = Vector2.Zero;
    }
}
