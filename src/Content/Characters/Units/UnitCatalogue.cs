using Skyline.Configuration.Assets;
using Skyline.Content.Audio;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Enemies.Shared;
using Skyline.Content.Heroes.Quillon.Skills;
using Skyline.Content.Heroes.Shared.Movement;
using Skyline.Content.Heroes.Velkar.Skills;
using Skyline.Engine.Animation.Authoring;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Movement;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Usage;
using Skyline.Units.Presets;
using Skyline.Units.Stats;

namespace Skyline.Content.Characters.Units;

/// <summary>Everybody who can be met in the city, with what they wear and can do. Made once for each started game.</summary>
public sealed class UnitCatalogue
{
    private readonly AvatarTemplates _figures;
    private readonly VelkarSkills _velkarSkills = new();
    private readonly QuillonSkills _quillonSkills = new();

    public UnitCatalogue(CharacterLooks looks, ClipLibrary clips)
    {
        _figures = new AvatarTemplates(looks, clips);
        var velkar = MakeHero(
            "Velkar", MovementTuning.Velkar, _velkarSkills.Jump, _velkarSkills.BeginWallRun, _velkarSkills.WallJump,
            _velkarSkills.RoofWebJump, _velkarSkills.WallWebJump);
        var quillon = MakeHero("Quillon", MovementTuning.Quillon, _quillonSkills.BeginWallRun, _quillonSkills.WallJump);
        Units = new AllUnitsDatabase { Units = [velkar, quillon, .. StreetFighters.Make(_figures, looks)] };
        Skills = new UnitsSkillsDictionary { SkinDecoders = [_velkarSkills.MakeDecoder(velkar), _quillonSkills.MakeDecoder(quillon)] };
    }

    public AllUnitsDatabase Units { get; }

    public UnitsSkillsDictionary Skills { get; }

    /// <summary>Hero skins.</summary>
    public IEnumerable<ConfigurationAsset> Skins => [Suit("velkar_default", "Velkar"), Suit("quillon_default", "Quillon")];

    private ConfigurationAsset Suit(string name, string look) =>
        new(new ConfigurationAssetId($"Skin.{name}"), new Skin(name, _figures[look]));

    private UnitPreset MakeHero(string id, MovementStats movement, params IEnumerable<ActiveSkillModel> moves) => new()
    {
        SecretUniqueKey = id,
        Id = new UnitId(id),
        Skin = new Skin(id, _figures[id]),
        DeathSound = SoundName.HeroDown,
        IdleStyle = CommonAnimations.GuardIdle,
        EnableRelaxStyle = true,
        IdleRelaxSpecial = [2, 3, 4],
        Movement = movement,
        Stats = new UnitStats { StaticStats = Weight(forward: 4f, up: 7f) },
        Skills = new SkillsList { ActiveSkills = [.. moves.Select(static move => new ActiveSkillContainer(move))] },
    };

    /// <summary>Knockdown force stats.</summary>
    internal static List<Stat> Weight(float forward, float up) =>
    [
        new(StaticStatsUtility.HIT_Z_RANGE, 1.5f),
        new(StaticStatsUtility.ATTACK_Z_RANGE, 1.5f),
        new(StaticStatsUtility.KNOCK_DOWN_FORWARD_FORCE, forward),
        new(StaticStatsUtility.KNOCK_DOWN_UP_FORCE, up),
    ];
}
