using Skyline.Combat.Damage;
using Skyline.Configuration.Assets;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Units;
using Skyline.Content.Enemies.Shared;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework.Usage;
using Skyline.Units.Presets;

namespace Skyline.Content.Heroes.Shared.Previews;

/// <summary>Makes a live preview for every skill that plays a clip; an upgrade without one shows the skill that it improves.</summary>
public static class SkillPreviews
{
    private const int MovesPerSkill = 4;
    private const int SkillsPerHero = 3;

    private static readonly string[] Reactions =
    [
        Triggers.Hit, Triggers.Stun, Triggers.Bound, Triggers.Tossed, Triggers.KnockDownDown, Triggers.KnockDownEnd, Triggers.KnockDownUp,
    ];

    /// <summary>Also names the previews in the configuration, wherever that names none.</summary>
    public static List<VideoClipAsset> Create(UnitCatalogue units, GameConfig config)
    {
        var clips = new List<VideoClipAsset>();
        var skills = config.CharacterSkillSet.Concat<SkillConfigBase>(config.GadgetSkillSet).ToList();
        foreach (var decoder in units.Skills.SkinDecoders)
        {
            var heroClips = decoder.Decoder!.DecodedSkills
                .Select(skill => CreateClip(units.Cast, decoder.Preset!, skill, skills.Find(other => other.Id == skill.Id)))
                .OfType<VideoClipAsset>()
                .ToList();
            clips.AddRange(heroClips);
            if (config.CharacterSet.FirstOrDefault(hero => hero.Id == $"{decoder.Preset!.Id}") is { CharacterPreviewVideo.Count: 0 } hero)
            {
                hero.CharacterPreviewVideo.AddRange(heroClips.Take(SkillsPerHero).Reverse().Select(static clip => clip.Id));
            }
        }

        foreach (var skill in skills.Where(static skill => skill.VideoClipId is not null).ToList())
        {
            PassOn(skill, skills);
        }

        return clips;
    }

    private static VideoClipAsset? CreateClip(Cast cast, UnitPreset hero, DecodedSkill skill, SkillConfigBase? config)
    {
        var known = cast[hero.Skin.Name].Animations.Actions;
        var models = skill.SkillLevels[0].ActiveSkills;
        var triggers = models.SelectMany(SkillParts.Find<AnimatorTriggerInfo>).Distinct().ToLookup(IsReaction);
        var moves = triggers[false]
            .Select(
                trigger => known.FirstOrDefault(move => (move.Trigger, move.Variant) == (trigger.ParameterName, trigger.ParameterValue)))
            .Where(static move => move.Action is not null)
            .Select(move => cast.Templates.Timings.Find(move.Trigger, move.Variant)!.Value)
            .ToList();
        while (moves.Count > MovesPerSkill)
        {
            // What only leads to a blow is left out first.
            var idle = moves.FindLastIndex(static move => move.HitTime >= move.Length);
            moves.RemoveAt(idle < 0 ? MovesPerSkill : idle);
        }

        if (config is null || config.VideoClipId is not null || moves.Count == 0)
        {
            return null;
        }

        // A fall ends on the ground.
        var reactions = triggers[true]
            .Select(static trigger => trigger == Triggers.KnockDownDown ? Triggers.KnockDownEnd : trigger).ToList();
        if (reactions.Count == 0 && models.SelectMany(SkillParts.Find<DamageObject>).Any())
        {
            reactions.Add(Triggers.Hit);
        }

        var id = config.VideoClipId = new VideoClipAssetId($"Preview.{skill.Id}");
        var partner = cast.Characters.OfType<EnemyDefinition>().First().Appearances[0].Name;
        return new VideoClipAsset(id, MovePreview.Create(id, () => cast[hero.Skin.Name], () => cast[partner], moves, reactions));
    }

    /// <summary>Whether the animation shows what a skill does to its victim.</summary>
    private static bool IsReaction(AnimatorTriggerInfo trigger) => Reactions.Contains(trigger.ParameterName);

    private static void PassOn(SkillConfigBase parent, List<SkillConfigBase> skills)
    {
        foreach (var child in skills.Where(skill => skill.VideoClipId is null && parent.UnlockSkills.Contains(skill.Id)))
        {
            child.VideoClipId = parent.VideoClipId;
            PassOn(child, skills);
        }
    }
}
