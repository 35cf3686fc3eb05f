using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;

namespace Skyline.Ui.Hud.LootBoxes;

/// <summary>The button that opens a box: free with the box's icon, or for a bulletin.</summary>
public sealed class OpenBoxInputView : Component
{
    public required Button Button { get; init; }

    public required Image BoxIcon { get; init; }

    public required SceneObject AdWatchIcon { get; init; }

    public required LocalizedCanvasTextController Label { get; init; }

    public void Show(OpenBoxButtonState state)
    {
        Object.IsActive = state.IsVisible;
        Label.SetKey(state.Label);
        BoxIcon.Sprite = state.Icon;
        BoxIcon.Object.IsActive = state.IsFree;
        AdWatchIcon.IsActive = !state.IsFree;
    }
}
