using System.Collections.Concurrent;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Characters.Ombry;
using Skyline.Content.Characters.Pedestrians;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.Enemies;
using Skyline.Content.Heroes;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Storage;

namespace Skyline.Content.Characters;

/// <summary>The avatars of all characters in the rosters, by the name of their appearance. Each is made on first request.</summary>
public sealed class Cast
{
    /// <summary>Lifts heroes off shaded walls.</summary>
    private static readonly Color HeroRim = new(0.42f, 0.44f, 0.42f);

    private static readonly Color EnemyRim = new(0.22f, 0.16f, 0.18f);

    private readonly Dictionary<string, Lazy<Avatar>> _avatars = [];
    private readonly AssetCache? _cache;

    /// <param name="cache">Keeps generated meshes and textures for the next start.</param>
    public Cast(AssetCache? cache = null)
    {
        _cache = cache;
        Pedestrians = new PedestrianModels(cache);
        Common = new CommonAnimations(new ClipLibrary());
        AnimationSet[] sets = [.. Characters.Select(character => character.CreateAnimations(Common))];
        AnimationSets = [.. sets.Prepend(Common.Set).Distinct()];
        Templates = new AvatarTemplates(AnimationSets);
        foreach (var (character, set) in Characters.Zip(sets))
        {
            foreach (var appearance in character.Appearances)
            {
                _avatars.Add(appearance.Name, new Lazy<Avatar>(() => CreateAvatar(character, appearance, set)));
            }
        }
    }

    public IReadOnlyList<CharacterDefinition> Characters { get; } =
        [.. HeroRoster.Create(), .. EnemyRoster.Create(), new TownsfolkDefinition(), new OmbryDefinition()];

    public CommonAnimations Common { get; }

    public IReadOnlyList<AnimationSet> AnimationSets { get; }

    public PedestrianModels Pedestrians { get; }

    public AvatarTemplates Templates { get; }

    public IEnumerable<string> Names => _avatars.Keys;

    public Avatar this[string name] => _avatars.TryGetValue(name, out var avatar)
        ? avatar.Value
        : throw new ArgumentException($"There is no appearance '{name}'; there are {string.Join(", ", Names)}.");

    /// <summary>Generates the models in order, a few at a time: each takes several cores and much memory.</summary>
    public static void Generate(IEnumerable<CharacterModel> models) => Parallel.ForEach(
        Partitioner.Create(models, EnumerablePartitionerOptions.NoBuffering),
        new ParallelOptions { MaxDegreeOfParallelism = 2 }, static model => model.Generate());

    private Avatar CreateAvatar(CharacterDefinition character, Appearance appearance, AnimationSet set)
    {
        var (name, design) = (appearance.Name, appearance.Design());
        var isHero = character.Detail == ModelDetail.Hero;
        var gear = design.Gear().ToDictionary(item => item.Name, item => (Func<CharacterModel>)(() =>
            Claim(new CharacterModel(
                $"{name} {item.Name}", ModelDetail.Gear.Define($"{name} {item.Name}", design.Skeleton, [item.Piece])))));
        var model = Claim(new CharacterModel(
            name, character.Detail.Define(name, design.Skeleton, design.Pieces()), gear: gear, cache: _cache));
        model.Material.With("Rim", isHero ? HeroRim : EnemyRim);
        return new Avatar(name, model, set, Templates.Create(model, set, character));

        CharacterModel Claim(CharacterModel model) => isHero ? model.OfHero() : model;
    }
}
