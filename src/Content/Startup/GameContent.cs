using Skyline.App.Configuration;
using Skyline.Content.Characters;
using Skyline.Content.Configuration;
using Skyline.Content.Phrases;
using Skyline.Content.Sounds;
using Skyline.Content.Windows;
using Skyline.Engine.Storage;
using Skyline.Localization;

namespace Skyline.Content.Startup;

/// <summary>What one started game is made of.</summary>
internal sealed class GameContent
{
    private readonly CharacterLooks _looks;

    /// <param name="made">Where grown bodies are kept for the next start.</param>
    public GameContent(MadeFiles? made)
    {
        _looks = new CharacterLooks(made);
        Windows = new GameWindows(new WindowKit(Phrases, new WindowIcons()));
        Configuration = ConfigurationAssets.Make(Sounds, _looks, Phrases);
    }

    public LocalizedFrasesDatabase Phrases { get; } = PhraseBook.Load();

    public SoundCatalogue Sounds { get; } = new();

    public GameWindows Windows { get; }

    public ConfigData Configuration { get; }

    /// <summary>Grows all units' bodies and composes all sounds, so that nobody who comes up holds up the game.</summary>
    public void MakeAhead()
    {
        var looks = Configuration.LevelsGenerator.Units.AllUnits.Select(unit => _looks[unit.SecretUniqueKey]).ToArray();
        Parallel.Invoke(Sounds.Compose, () =>
        {
            // The first start waits for the first hero alone: he shares the cores with no other body.
            looks[0].Grow();
            CharacterLooks.Grow(looks);
        });
    }
}
