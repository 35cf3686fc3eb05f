using Skyline.Engine.Scenes;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes.Preview;

namespace Skyline.Ui.Heroes.Skins;

/// <summary>The cells of the selected hero's skins.</summary>
public sealed class SkinsSelectView : ScreenViewBase<SkinsSelectViewModel>
{
    public required SceneObject CellsParent { get; init; }

    /// <summary>Stays the last cell.</summary>
    public required SceneObject SoonSkin { get; init; }

    public required TurntableArea Turntable { get; init; }

    public void Create()
    {
        foreach (var cell in CellsParent.Children.Where(cell => cell != SoonSkin).ToArray())
        {
            cell.Destroy();
        }

        ViewModel.Skins.ForEach(skin => ComponentFactory.Build(skin, CellsParent, useDi: true));
        SoonSkin.SiblingIndex = CellsParent.Children.Count - 1;
    }

    protected override void OnBind() => Turntable.Turned += ViewModel.RotateCharacter.Execute;
}
