using System.Globalization;
using Skyline.Engine.Scenes;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.SideMissions;

/// <inheritdoc cref="SideMissionSelectionViewModel"/>
public sealed class SideMissionSelectionView : PopupViewBase<SideMissionSelectionViewModel>
{
    private readonly List<SideMissionView> _cards = [];

    public required SceneObject MemberListParent { get; init; }

    /// <summary>Its phrase takes the percentage.</summary>
    public required LocalizedCanvasTextController HintText { get; init; }

    public int Percent
    {
        set
        {
            HintText.Parameter = value.ToString(CultureInfo.InvariantCulture);
            HintText.SetLanguage();
        }
    }

    public void AddItem(SideMissionViewModel model) =>
        _cards.Add((SideMissionView)ComponentFactory.Build(model, MemberListParent, useDi: true));

    public void RemoveItem(SideMissionViewModel model)
    {
        if (_cards.Find(card => card.ViewModel == model) is { } view)
        {
            _cards.Remove(view);
            view.Object.Destroy();
        }
    }
}
