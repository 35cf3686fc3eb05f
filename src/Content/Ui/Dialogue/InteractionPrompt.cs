using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Layout;
using Skyline.Engine.Ui.Shapes;
using Skyline.Localization;
using Skyline.Presentation.Input;
using Skyline.Ui.Framework.Common.Styles;
using Skyline.Ui.Hud.Interactions;
using Skyline.World.Interaction.Indicators;

namespace Skyline.Content.Ui.Dialogue;

/// <summary>The button to talk or use, and the marker above what can be talked to or used.</summary>
public static class InteractionPrompt
{
    /// <summary>A round speech bubble, whose tail points down to the left at whoever it belongs to.</summary>
    private const string Bubble = "M35.6 89.5 A42 42 0 1 0 10.5 64.4 L5 95 Z";

    public static InteractableObjectSettings CreateMarker() =>
        new(new Template<WorldSpaceIndicator>("Interaction marker", BuildMarker), IndicatorOffset: 0.45f);

    internal static Template<InteractionsPopupView> Create(UiKit kit) => UiKit.Popup("Interactions", root =>
    {
        var button = AddButton(kit, root, "Interact", ButtonStyleType.CTA);
        return new InteractionsPopupView
        {
            Button = button, ButtonLabel = button.Object.FindDescendant("Label")!.Require<LocalizedCanvasTextController>(),
        };
    });

    /// <summary>A hidden button above the radio, pressed by the use key.</summary>
    internal static Button AddButton(UiKit kit, Element root, string name, ButtonStyleType style)
    {
        var button = kit.Button(root, name, style, key: null);
        button.Element.Pin(AnchorPoint.Bottom, 0f, 210f, 0f, button.Element.SizeDelta.Y);
        button.Object.Add(new ContentFitter { FitsWidth = true });
        button.Object.IsActive = false;
        KeyCap.AddShortcut(kit, button, InputActions.Use);
        return button;
    }

    private static SceneObject BuildMarker()
    {
        var root = new SceneObject("Interaction marker");
        var face = new SceneObject("Face", root) { LocalScale = new Vector3(0.005f) };
        var canvas = face.Add(new Canvas { IsInWorld = true, SizeDelta = new Vector2(100f) });
        UiKit.Icon(canvas, "Bubble", new VectorSprite("Speech bubble", 100f, 100f).Fill(Bubble, Palette.Night).Stroke(Bubble, 6f, Palette.Paper))
            .Element.Fill();
        var icon = UiKit.Icon(canvas, "Icon", sprite: null);
        icon.Element.Fill(24f);
        root.Add(new WorldSpaceIndicator { Icon = icon, Face = face });
        return root;
    }
}
