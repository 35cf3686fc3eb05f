/*
 * Keeps the list of mission cards in step with its callers: AddItem builds a card under the list's
 * parent, and RemoveItem finds it by its view model and destroys it.
 */
using Skyline.Engine.Scenes;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.SideMissions;

/// <inheritdoc cref="SideMissionSelectionViewModel"/>
public sealed class SideMissionSelectionView : PopupViewBase<SideMissionSelectionViewModel>
{
    private readonly List<SideMissionView> _cards = [];

    public required SceneObject MemberListParent { get; init; }

    public void AddItem(SideMissionViewModel model) =>
        _cards.Add((SideMissionView)ComponentFactory.Build(model, MemberListParent, useDi: true));

    public void RemoveItem(SideMissionViewModel model)
    {
        // A model without a card is ignored.
        if (_cards.Find(card => card.ViewModel == model) is { } view)
        {
            _cards.Remove(view);
            view.Object.Destroy();
        }
    }
}
