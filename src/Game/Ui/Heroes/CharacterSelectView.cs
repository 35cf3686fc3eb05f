using Skyline.Engine.Scenes;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes;

/// <summary>The column of hero buttons.</summary>
public sealed class CharacterSelectView : ScreenViewBase<CharacterSelectViewModel>
{
    private readonly Dictionary<CharacterSelectButtonViewModel, SceneObject> _views = [];

    public required SceneObject Parent { get; init; }

    /// <summary>A placeholder that stays after the last hero.</summary>
    public required SceneObject LockedCharacterSlotButton { get; init; }

    public void AddCharacter(CharacterSelectButtonViewModel character)
    {
        ComponentFactory.Build(character, Parent, useDi: true);
        _views.Add(character, character.SceneObject.Value!);
        LockedCharacterSlotButton.SiblingIndex = Parent.Children.Count;
    }

    public void RemoveCharacter(CharacterSelectButtonViewModel character)
    {
        if (_views.Remove(character, out var view))
        {
            view.Destroy();
        }
    }

    protected override void OnBind()
    {
        foreach (var character in ViewModel.Characters)
        {
            AddCharacter(character);
        }
    }
}
