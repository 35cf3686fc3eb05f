using System.Collections.Concurrent;
using Skyline.Content.Characters.Bosses;
using Skyline.Content.Characters.Gromdar;
using Skyline.Content.Characters.Quillon;
using Skyline.Content.Characters.Street;
using Skyline.Content.Characters.Tolvark;
using Skyline.Content.Characters.Valdric;
using Skyline.Content.Characters.Velkar;
using Skyline.Content.Characters.Ylvra;
using Skyline.Engine.Bodies;
using Skyline.Engine.Numerics;
using Skyline.Engine.Storage;

namespace Skyline.Content.Characters;

/// <summary>All character models by name, each created once.</summary>
public sealed class CharacterLooks
{
    private const int HeroPicture = 1024;
    private const int StreetPicture = 512;
    private const int GearPicture = 256;
    private const int PasserByPicture = 256;

    private static readonly (int, float)[] HeroLevels = [(6000, 14f), (1500, 40f), (300, 260f)];
    private static readonly (int, float)[] GearLevels = [(700, 25f), (120, 150f)];
    private static readonly (int, float)[] PasserByLevels = [(1300, 14f), (600, 32f), (240, 180f)];
    private static readonly (int, float)[] StreetLevels = [(1500, 18f), (700, 40f), (300, 220f)];

    private static readonly (int, float)[] BossLevels = [(3000, 18f), (1200, 45f), (300, 260f)];

    private readonly Dictionary<string, (Func<CharacterDesign> Design, Rank Rank)> _designs = new()
    {
        ["Velkar"] = (() => new VelkarLook(), Rank.Hero),
        ["Quillon"] = (() => new QuillonLook(), Rank.Hero),
        ["Gromdar"] = (() => new GromdarLook(), Rank.Hero),
        ["Tolvark"] = (() => new TolvarkLook(), Rank.Hero),
        ["Valdric"] = (() => new ValdricLook(), Rank.Hero),
        ["Ylvra"] = (() => new YlvraLook(), Rank.Hero),
        ["Scrapper"] = (() => new ScrapperLook(ScrapperLook.Red), Rank.Street),
        ["City_Melee_GangRed"] = (() => new ScrapperLook(ScrapperLook.Red), Rank.Street),
        ["City_Melee_GangGreen"] = (() => new ScrapperLook(ScrapperLook.Green), Rank.Street),
        ["City_Melee_GangBlue"] = (() => new ScrapperLook(ScrapperLook.Blue), Rank.Street),
        ["Crusher"] = (() => new CrusherLook(), Rank.Street),
        ["tolvark_gold"] = (() => new TolvarkLook(Color.Hex(0xE4B850), Color.Hex(0xB08434), Color.Hex(0x7A2E3A)), Rank.Hero),
        ["gromdar_football"] = (() => new GromdarLook(isInJersey: true), Rank.Hero),
        ["quillon_kelvo"] = (() => new QuillonLook(Color.Hex(0xA878F0), Color.Hex(0xE8E6EE)), Rank.Hero),
        ["BossDravmor"] = (() => new DravmorLook(), Rank.Boss),
        ["BossSirrowe"] = (() => new SirroweLook(), Rank.Boss),
        ["BossGang"] = (() => new GangBossLook(), Rank.Boss),
        ["BossBastorn"] = (() => new BastornLook(), Rank.Boss),
        ["BossBiggy"] = (() => new BiggyLook(), Rank.Boss),
        ["BossMorgen"] = (() => new MorgenLook(), Rank.Boss),
        ["Bolter"] = (() => new BolterLook(), Rank.Street),
    };

    private readonly Dictionary<string, CharacterLook> _looks = [];
    private readonly Lazy<Body>?[] _passersBy = new Lazy<Body>?[PasserByLook.Shapes];

    private readonly MadeFiles? _made;

    /// <param name="made">Disk cache for generated models.</param>
    public CharacterLooks(MadeFiles? made = null)
    {
        _made = made;
        foreach (var (name, skin) in VelkarSkin.All)
        {
            _designs.Add(name, (() => new VelkarLook(skin), Rank.Hero));
        }

        foreach (var (unit, style) in FighterStyles.All)
        {
            _designs.Add(unit, (() => new FighterLook(style), Rank.Street));
        }
    }

    public IEnumerable<string> Names => _designs.Keys;

    public CharacterLook this[string name]
    {
        get
        {
            if (!_looks.TryGetValue(name, out var look))
            {
                _looks.Add(name, look = Design(name));
            }

            return look;
        }
    }

    /// <summary>A pedestrian by number. They share a few meshes, so crowds are cheap.</summary>
    public CharacterLook PasserBy(int number)
    {
        var name = $"Passer-by {number}";
        if (!_looks.TryGetValue(name, out var look))
        {
            var shape = (int)((uint)number % PasserByLook.Shapes);
            var design = new PasserByLook(shape, number);
            var plan = new BodyPlan(name, design.Skeleton, [.. design.Pieces()]) { Levels = PasserByLevels, PictureSize = PasserByPicture };
            var body = _passersBy[shape] ??= new Lazy<Body>(() => BodyGrower.Grow(plan));
            _looks.Add(name, look = new CharacterLook(name, plan, body));
        }

        return look;
    }

    /// <summary>Generates the models in order, a few at a time: each takes several cores and much memory.</summary>
    public static void Grow(IEnumerable<CharacterLook> looks) => Parallel.ForEach(
        Partitioner.Create(looks, EnumerablePartitionerOptions.NoBuffering),
        new ParallelOptions { MaxDegreeOfParallelism = 2 }, static look => look.Grow());

    private CharacterLook Design(string name)
    {
        if (!_designs.TryGetValue(name, out var entry))
        {
            throw new ArgumentException($"There is no character look '{name}'; there are {string.Join(", ", Names)}.");
        }

        var design = entry.Design();
        var gear = design.Gear().ToDictionary(g => g.Name, g => (Func<CharacterLook>)(() => new CharacterLook(
            $"{name} {g.Name}",
            new BodyPlan($"{name} {g.Name}", design.Skeleton, [g.Piece]) { Levels = GearLevels, PictureSize = GearPicture })));
        var plan = new BodyPlan(name, design.Skeleton, [.. design.Pieces()])
        {
            Levels = entry.Rank switch { Rank.Hero => HeroLevels, Rank.Boss => BossLevels, _ => StreetLevels },
            PictureSize = entry.Rank == Rank.Street ? StreetPicture : HeroPicture,
        };
        return new CharacterLook(name, plan, gear: gear, made: _made);
    }

    /// <summary>How close the camera gets to a character, which sets its level of detail.</summary>
    private enum Rank
    {
        Street,
        Boss,
        Hero,
    }
}
