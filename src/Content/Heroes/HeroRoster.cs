using Skyline.Content.Characters;
using Skyline.Content.Heroes.Gromdar;
using Skyline.Content.Heroes.Quillon;
using Skyline.Content.Heroes.Tolvark;
using Skyline.Content.Heroes.Valdric;
using Skyline.Content.Heroes.Velkar;
using Skyline.Content.Heroes.Ylvra;

namespace Skyline.Content.Heroes;

/// <summary>All heroes, in the order in which they are shown.</summary>
public static class HeroRoster
{
    public static CharacterDefinition[] Create() =>
    [
        new VelkarDefinition(),
        new QuillonDefinition(),
        new GromdarDefinition(),
        new TolvarkDefinition(),
        new ValdricDefinition(),
        new YlvraDefinition(),
    ];
}
