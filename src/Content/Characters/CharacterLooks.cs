using System.Collections.Concurrent;
using Skyline.Content.Characters.Pedestrians;
using Skyline.Content.Enemies.Bolter;
using Skyline.Content.Enemies.Bosses.Bastorn;
using Skyline.Content.Enemies.Bosses.Biggy;
using Skyline.Content.Enemies.Bosses.Dravmor;
using Skyline.Content.Enemies.Bosses.Gang;
using Skyline.Content.Enemies.Bosses.Morgen;
using Skyline.Content.Enemies.Bosses.Sirrowe;
using Skyline.Content.Enemies.Crusher;
using Skyline.Content.Enemies.Shared;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Heroes.Gromdar;
using Skyline.Content.Heroes.Quillon;
using Skyline.Content.Heroes.Tolvark;
using Skyline.Content.Heroes.Valdric;
using Skyline.Content.Heroes.Velkar;
using Skyline.Content.Heroes.Ylvra;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;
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
        ["Velkar"] = (() => new VelkarDesign(), Rank.Hero),
        ["Quillon"] = (() => new QuillonDesign(), Rank.Hero),
        ["Gromdar"] = (() => new GromdarDesign(), Rank.Hero),
        ["Tolvark"] = (() => new TolvarkDesign(), Rank.Hero),
        ["Valdric"] = (() => new ValdricDesign(), Rank.Hero),
        ["Ylvra"] = (() => new YlvraDesign(), Rank.Hero),
        ["Scrapper"] = (() => new ScrapperDesign(ScrapperDesign.Red), Rank.Street),
        ["City_Melee_GangRed"] = (() => new ScrapperDesign(ScrapperDesign.Red), Rank.Street),
        ["City_Melee_GangGreen"] = (() => new ScrapperDesign(ScrapperDesign.Green), Rank.Street),
        ["City_Melee_GangBlue"] = (() => new ScrapperDesign(ScrapperDesign.Blue), Rank.Street),
        ["Crusher"] = (() => new CrusherDesign(), Rank.Street),
        ["tolvark_gold"] = (() => new TolvarkDesign(Color.Hex(0xE4B850), Color.Hex(0xB08434), Color.Hex(0x7A2E3A)), Rank.Hero),
        ["gromdar_football"] = (() => new GromdarDesign(isInJersey: true), Rank.Hero),
        ["quillon_kelvo"] = (() => new QuillonDesign(Color.Hex(0xA878F0), Color.Hex(0xE8E6EE)), Rank.Hero),
        ["BossDravmor"] = (() => new DravmorDesign(), Rank.Boss),
        ["BossSirrowe"] = (() => new SirroweDesign(), Rank.Boss),
        ["BossGang"] = (() => new GangBossDesign(), Rank.Boss),
        ["BossBastorn"] = (() => new BastornDesign(), Rank.Boss),
        ["BossBiggy"] = (() => new BiggyDesign(), Rank.Boss),
        ["BossMorgen"] = (() => new MorgenDesign(), Rank.Boss),
        ["Bolter"] = (() => new BolterDesign(), Rank.Street),
    };

    private readonly Dictionary<string, CharacterModel> _looks = [];
    private readonly Lazy<BodyModel>?[] _passersBy = new Lazy<BodyModel>?[PedestrianDesign.Shapes];

    private readonly AssetCache? _made;

    /// <param name="made">Disk cache for generated models.</param>
    public CharacterLooks(AssetCache? made = null)
    {
        _made = made;
        foreach (var (name, skin) in VelkarSkin.All)
        {
            _designs.Add(name, (() => new VelkarDesign(skin), Rank.Hero));
        }

        foreach (var (unit, style) in FighterStyles.All)
        {
            _designs.Add(unit, (() => new FighterDesign(style), Rank.Street));
        }
    }

    public IEnumerable<string> Names => _designs.Keys;

    public CharacterModel this[string name]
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
    public CharacterModel PasserBy(int number)
    {
        var name = $"Passer-by {number}";
        if (!_looks.TryGetValue(name, out var look))
        {
            var shape = (int)((uint)number % PedestrianDesign.Shapes);
            var design = new PedestrianDesign(shape, number);
            var plan = new BodyDefinition(name, design.Skeleton, [.. design.Pieces()]) { Levels = PasserByLevels, TextureSize = PasserByPicture };
            var body = _passersBy[shape] ??= new Lazy<BodyModel>(() => BodyGenerator.Generate(plan));
            _looks.Add(name, look = new CharacterModel(name, plan, body));
        }

        return look;
    }

    /// <summary>Generates the models in order, a few at a time: each takes several cores and much memory.</summary>
    public static void Grow(IEnumerable<CharacterModel> looks) => Parallel.ForEach(
        Partitioner.Create(looks, EnumerablePartitionerOptions.NoBuffering),
        new ParallelOptions { MaxDegreeOfParallelism = 2 }, static look => look.Generate());

    private CharacterModel Design(string name)
    {
        if (!_designs.TryGetValue(name, out var entry))
        {
            throw new ArgumentException($"There is no character look '{name}'; there are {string.Join(", ", Names)}.");
        }

        var design = entry.Design();
        var gear = design.Gear().ToDictionary(g => g.Name, g => (Func<CharacterModel>)(() => new CharacterModel(
            $"{name} {g.Name}",
            new BodyDefinition($"{name} {g.Name}", design.Skeleton, [g.Piece]) { Levels = GearLevels, TextureSize = GearPicture })));
        var plan = new BodyDefinition(name, design.Skeleton, [.. design.Pieces()])
        {
            Levels = entry.Rank switch { Rank.Hero => HeroLevels, Rank.Boss => BossLevels, _ => StreetLevels },
            TextureSize = entry.Rank == Rank.Street ? StreetPicture : HeroPicture,
        };
        return new CharacterModel(name, plan, gear: gear, made: _made);
    }

    /// <summary>How close the camera gets to a character, which sets its level of detail.</summary>
    private enum Rank
    {
        Street,
        Boss,
        Hero,
    }
}
