using Skyline.Content.Characters.Quillon;
using Skyline.Content.Characters.Street;
using Skyline.Content.Characters.Velkar;
using Skyline.Engine.Bodies;

namespace Skyline.Content.Characters;

/// <summary>The looks of all characters by name. Each grows when it is first asked for and is shared from then on.</summary>
public sealed class CharacterLooks
{
    private const int HeroPicture = 1024;
    private const int StreetPicture = 512;

    private static readonly (int, float)[] HeroLevels = [(6000, 14f), (1500, 40f), (300, 260f)];
    private static readonly (int, float)[] StreetLevels = [(1500, 18f), (700, 40f), (300, 220f)];

    private readonly Dictionary<string, (Func<CharacterDesign> Design, bool IsHero)> _designs = new()
    {
        ["Velkar"] = (() => new VelkarLook(), true),
        ["Quillon"] = (() => new QuillonLook(), true),
        ["Scrapper"] = (() => new ScrapperLook(), false),
        ["Crusher"] = (() => new CrusherLook(), false),
        ["Bolter"] = (() => new BolterLook(), false),
    };

    private readonly Dictionary<string, CharacterLook> _looks = [];

    public IEnumerable<string> Names => _designs.Keys;

    public CharacterLook this[string name]
    {
        get
        {
            if (!_looks.TryGetValue(name, out var look))
            {
                _looks.Add(name, look = Grow(name));
            }

            return look;
        }
    }

    private CharacterLook Grow(string name)
    {
        if (!_designs.TryGetValue(name, out var entry))
        {
            throw new ArgumentException($"There is no character look '{name}'; there are {string.Join(", ", Names)}.");
        }

        var design = entry.Design();
        var body = BodyGrower.Grow(new BodyPlan(name, design.Skeleton, [.. design.Pieces()])
        {
            Levels = entry.IsHero ? HeroLevels : StreetLevels,
            PictureSize = entry.IsHero ? HeroPicture : StreetPicture,
        });
        return new CharacterLook(name, body, body.Paint());
    }
}
