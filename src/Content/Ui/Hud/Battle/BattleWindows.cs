using System.Numerics;
using Skyline.Content.Ui.Hud.Markers;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Utilities.UiAnimations;

namespace Skyline.Content.Ui.Hud.Battle;

/// <summary>The battle screen with its controls and the respawn popup.</summary>
public static class BattleWindows
{
    /// <summary>The distance of HUD elements from the screen's edges.</summary>
    public const float Margin = 48f;

    public static WindowList Create(UiKit kit)
    {
        var skillButtons = new SkillButtonWidgets(kit);
        return new WindowList
        {
            Screens = [BattleScreenWindow.Create(kit)],
            Popups =
            [
                (PopupLayer.Hud, InputWindow.Create(kit, skillButtons)), (PopupLayer.Hud, LootWidgets.CreatePrompt(kit)),
                (PopupLayer.Dialog, RespawnWindow.Create(kit)),
            ],
            Components = [SquadCard.Create(kit, skillButtons), skillButtons.CreatePassiveTemplate()],
        };
    }

    /// <summary>The press animation of the skill buttons.</summary>
    public static UiSettings CreateUiSettings() => new()
    {
        TouchImageLerp = Curve.Linear((0f, 0.5f), (1f, 1f)),
        TouchUpImageLerp = Curve.Smooth((0f, 0f), (1f, 1f)),
        ScaleDlt = new Vector3(0.16f, 0.16f, 0f),
        TouchAnimationDuration = 0.04f,
        TouchUpAnimationDuration = 0.14f,
    };

    /// <summary>Outlines a control while it is hovered or focused.</summary>
    internal static void AddHighlight(Element control, float radius)
    {
        var appearance = control.Object.Add(new ControlAppearance { Box = control.Object.Add<Box>() });
        var plain = new BoxStyle { Radius = radius, Outline = 8f, OutlineColor = Palette.Paper with { A = 0f } };
        foreach (var state in Enum.GetValues<ControlState>())
        {
            var isHighlighted = state is ControlState.Hovered or ControlState.Focused or ControlState.Pressed;
            appearance[state] = new ControlStyle(isHighlighted ? plain with { OutlineColor = Palette.Paper } : plain);
        }
    }
}
