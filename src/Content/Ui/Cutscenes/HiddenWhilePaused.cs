using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;

namespace Skyline.Content.Ui.Cutscenes;

/// <summary>Lets a window that pauses the game be seen and answered; a cutscene's overlay would cover it for ever.</summary>
internal sealed class HiddenWhilePaused(SceneObject overlay) : Component
{
    /// <summary>A child of the element that fills it.</summary>
    public static Element AddTo(Element root)
    {
        var overlay = UiKit.Node(root, "Overlay").Fill();
        root.Object.Add(new HiddenWhilePaused(overlay.Object));
        return overlay;
    }

    protected override void OnLateFrame() => overlay.IsActive = Runtime.Clock.TimeScale > 0f;
}
