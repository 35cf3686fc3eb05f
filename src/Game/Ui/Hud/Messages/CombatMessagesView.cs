using Skyline.Engine.Scenes;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Messages;

/// <summary>Creates the labels of combat messages on demand.</summary>
public sealed class CombatMessagesView : PopupViewBase<CombatMessagesViewModel>
{
    public required SceneObject LabelsParent { get; init; }

    public void CreateComponent(CombatMessageViewModel model) =>
        ((CombatMessageView)ComponentFactory.Build(model, LabelsParent, useDi: true)).Object.IsActive = false;
}
