using Skyline.Engine.Debugging;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.Debugging.Options.Metagame;

/// <summary>A picker of things that belong to the hero who is selected when the debug panel opens.</summary>
internal sealed class HeroPicker<TId> where TId : class
{
    private DebugOption? _option;

    public HeroPicker(
        DebugPanel panel, IGameStateStorage storage, string label, DebugCategory category, Func<CharacterId, IReadOnlyList<TId>> getChoices)
    {
        panel.VisibilityChanged += isVisible =>
        {
            panel.Remove(_option);
            if (isVisible)
            {
                var choices = getChoices(storage.Get().CharacterSet.SelectedCharacter!);
                Chosen = choices.Contains(Chosen) ? Chosen : choices.FirstOrDefault();
                _option = panel.Add(new DebugOption(label, category)
                {
                    Choices = choices, Get = () => Chosen, Set = id => Chosen = (TId)id,
                });
            }
        };
    }

    /// <summary>Null until the panel opens, and for a hero who has nothing to pick.</summary>
    public TId? Chosen { get; private set; }

    public void WithChosen(Action<TId> action)
    {
        if (Chosen is not null)
        {
            action(Chosen);
        }
    }
}
