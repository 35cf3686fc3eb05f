using Skyline.Engine.Input;
using Skyline.Presentation.Input;

namespace Skyline.Content.Controls;

/// <summary>The default keyboard, mouse and gamepad bindings.</summary>
public static class DefaultBindings
{
    public static PlayerInputSettings Make() => new()
    {
        HoldDelay = 0.2f,
        KeyboardConfig = new KeyboardInputConfig
        {
            KeyboardControls =
            [
                On(KeyboardInputManager.Up, Key.W), On(KeyboardInputManager.Up, Key.Up),
                On(KeyboardInputManager.Left, Key.A), On(KeyboardInputManager.Left, Key.Left),
                On(KeyboardInputManager.Down, Key.S), On(KeyboardInputManager.Down, Key.Down),
                On(KeyboardInputManager.Right, Key.D), On(KeyboardInputManager.Right, Key.Right),

                On(SkillFamilies.WebSwing, Key.Space), On(SkillFamilies.WebSwing, MouseButton.Right),
                On(SkillFamilies.WebSwing, PadButton.RightTrigger), On(SkillFamilies.WebSwing, PadButton.South),
                On(SkillFamilies.Jump, Key.Space), On(SkillFamilies.Jump, PadButton.South),

                On(SkillFamilies.WebZip, Key.E), On(SkillFamilies.WebZip, PadButton.LeftTrigger),
                On(SkillFamilies.Sprint, Key.E), On(SkillFamilies.Sprint, PadButton.LeftTrigger),
                On(SkillFamilies.Evade, Key.LeftShift), On(SkillFamilies.Evade, PadButton.East),

                On(SkillFamilies.Attack, MouseButton.Left), On(SkillFamilies.Attack, PadButton.West),
                On(SkillFamilies.WebShot, Key.Q), On(SkillFamilies.WebShot, PadButton.North),
                On(SkillFamilies.Gadget, Key.F), On(SkillFamilies.Gadget, PadButton.LeftShoulder),
                On(SkillFamilies.Ultimate, Key.R), On(SkillFamilies.Ultimate, PadButton.RightShoulder),
            ],
        },
    };

    private static KeyboardInputControl On(string action, Key key) => new(action) { Key = key };

    private static KeyboardInputControl On(string action, MouseButton button) => new(action) { Mouse = button };

    private static KeyboardInputControl On(string action, PadButton button) => new(action) { Pad = button };
}
