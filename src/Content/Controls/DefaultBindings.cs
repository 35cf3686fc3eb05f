using Skyline.Engine.Input;
using Skyline.Presentation.Input;

namespace Skyline.Content.Controls;

/// <summary>The default keyboard, mouse and gamepad bindings.</summary>
public static class DefaultBindings
{
    public static PlayerInputSettings Create() => new()
    {
        HoldDelay = 0.3f,
        KeyboardConfig = new KeyboardInputConfig
        {
            KeyboardControls =
            [
                On(InputActions.Up, Key.W), On(InputActions.Up, Key.Up),
                On(InputActions.Left, Key.A), On(InputActions.Left, Key.Left),
                On(InputActions.Down, Key.S), On(InputActions.Down, Key.Down),
                On(InputActions.Right, Key.D), On(InputActions.Right, Key.Right),
                On(SkillFamilies.WebSwing, Key.Space), On(SkillFamilies.WebSwing, MouseButton.Right),
                On(SkillFamilies.WebSwing, PadButton.South), On(SkillFamilies.WebSwing, PadButton.RightTrigger),
                On(SkillFamilies.Jump, Key.Space), On(SkillFamilies.Jump, PadButton.South),
                On(SkillFamilies.WebZip, Key.E), On(SkillFamilies.WebZip, PadButton.LeftTrigger),
                On(SkillFamilies.Sprint, Key.E), On(SkillFamilies.Sprint, PadButton.LeftTrigger),
                On(SkillFamilies.Evade, Key.LeftShift), On(SkillFamilies.Evade, Key.RightShift),
                On(SkillFamilies.Evade, PadButton.East),
                On(SkillFamilies.Attack, MouseButton.Left), On(SkillFamilies.Attack, PadButton.West),
                On(SkillFamilies.Shoot, MouseButton.Right), On(SkillFamilies.Shoot, PadButton.RightTrigger),
                On(SkillFamilies.Special, Key.Q), On(SkillFamilies.Special, PadButton.North),
                On(SkillFamilies.Gadget, Key.F), On(SkillFamilies.Gadget, PadButton.LeftShoulder),
                On(SkillFamilies.Ultimate, Key.R), On(SkillFamilies.Ultimate, PadButton.RightShoulder),
                On(SkillFamilies.Interaction, Key.X), On(SkillFamilies.Interaction, PadButton.DirectionDown),
                .. InputActions.HeroSlots.Select(static (slot, index) => On(slot, Key.One + index)),
                On(InputActions.PreviousHero, PadButton.DirectionLeft), On(InputActions.NextHero, PadButton.DirectionRight),
            ],
            Shortcuts =
            [
                // Most window managers on Linux take Alt and a click for themselves.
                On(InputActions.FreePointer, Key.LeftControl), On(InputActions.FreePointer, Key.LeftAlt),
                On(InputActions.FreePointer, Key.RightControl), On(InputActions.FreePointer, Key.RightAlt),
                On(InputActions.TogglePointer, PadButton.LeftStick),
                On(InputActions.Back, Key.Escape), On(InputActions.Back, PadButton.East),
                On(InputActions.Submit, Key.Enter), On(InputActions.Submit, PadButton.South),
                On(InputActions.PreviousTab, Key.Q), On(InputActions.PreviousTab, PadButton.LeftShoulder),
                On(InputActions.NextTab, Key.E), On(InputActions.NextTab, PadButton.RightShoulder),
                On(InputActions.Use, Key.G), On(InputActions.Use, PadButton.DirectionUp),
                On(InputActions.HeroSense, Key.V), On(InputActions.HeroSense, PadButton.RightStick),
                On(InputActions.Settings, Key.Escape), On(InputActions.Settings, Key.P), On(InputActions.Settings, PadButton.Start),
                On(InputActions.Heroes, Key.Tab), On(InputActions.Heroes, PadButton.Select),
                On(InputActions.Progression, Key.M),
                On(InputActions.Shop, Key.B),
                On(InputActions.DailyRewards, Key.N),
            ],
        },
    };

    private static KeyboardInputControl On(string action, Key key) => new(action) { Key = key };

    private static KeyboardInputControl On(string action, MouseButton button) => new(action) { Mouse = button };

    private static KeyboardInputControl On(string action, PadButton button) => new(action) { Pad = button };
}
