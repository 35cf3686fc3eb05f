using Skyline.App.Configuration;
using Skyline.Content.Configuration;
using Skyline.Content.Phrases;
using Skyline.Content.Sounds;
using Skyline.Content.Windows;
using Skyline.Localization;

namespace Skyline.Content.Startup;

/// <summary>What one started game is made of.</summary>
internal sealed class GameContent
{
    public GameContent()
    {
        Kit = new WindowKit(Phrases, new WindowIcons());
        Windows = new GameWindows(Kit);
        Configuration = ConfigurationAssets.Make(Sounds);
    }

    public LocalizedFrasesDatabase Phrases { get; } = PhraseBook.Load();

    public SoundCatalogue Sounds { get; } = new();

    public WindowKit Kit { get; }

    public GameWindows Windows { get; }

    public ConfigData Configuration { get; }
}
