using Skyline.Combat.Equipment;
using Skyline.Configuration.Assets;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Generator;
using Skyline.Content.Enemies.Shared;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Movement;
using Skyline.Localization;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Movement.Machines;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework.Usage;
using Skyline.Units.Presets;

namespace Skyline.Content.Characters.Units;

/// <summary>The units of all heroes and enemies in the rosters. Made once for each started game.</summary>
public sealed class UnitCatalogue
{
    private readonly HeroDefinition[] _heroes;

    public UnitCatalogue(Cast cast, LocalizedFrasesDatabase phrases)
    {
        Cast = cast;
        _heroes = [.. cast.Characters.OfType<HeroDefinition>()];
        var armory = new Armory();
        UnitPreset[] heroes = [.. _heroes.Select(hero => hero.CreateUnit(cast[hero.Appearances[0].Name], phrases))];
        var enemies = cast.Characters.OfType<EnemyDefinition>()
            .SelectMany(enemy => enemy.Appearances.Select(appearance => enemy.CreateUnit(cast[appearance.Name], armory)));
        HeroIds = [.. heroes.Select(static hero => hero.Id)];
        Units = new AllUnitsDatabase { Units = [.. heroes, .. enemies, GeneratorDefinition.CreateUnit()] };
        Skills = new UnitsSkillsDictionary { SkinDecoders = [.. _heroes.Zip(heroes, static (hero, unit) => hero.CreateDecoder(unit))] };
        Movement = MovementMachines.Create(_heroes);
    }

    public Cast Cast { get; }

    public AllUnitsDatabase Units { get; }

    public IReadOnlyList<UnitId> HeroIds { get; }

    public IEnumerable<UnitId> HeroesWithoutZip =>
        from hero in Skills.SkinDecoders
        where hero.ActiveSkillsSequence.FindSequence(SkillFamilies.WebZip) is null
        select hero.Preset!.Id;

    public UnitsSkillsDictionary Skills { get; }

    public MovementStateMachineFactoryConfiguration Movement { get; }

    public IEnumerable<ConfigurationAsset> Skins =>
        from hero in _heroes
        from skin in hero.Appearances
        select new ConfigurationAsset(new ConfigurationAssetId($"Skin.{skin.Name}"), new Skin(skin.Name, Cast[skin.Name].Template));

    public IEnumerable<SpriteAsset> CreateIcons() => Cast.Characters.SelectMany(static character => character.CreateIcons());

    public IEnumerable<GameObjectAsset> CreateTemplates() => _heroes.SelectMany(static hero => hero.CreateTemplates());

    public IEnumerable<EquipmentItemConfig> CreateEquipment() => _heroes.SelectMany(static hero => hero.CreateEquipment());
}
