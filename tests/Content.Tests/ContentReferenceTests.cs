using Skyline.App;
using Skyline.Content.Audio;
using Skyline.Content.Characters;
using Skyline.Content.Configuration;
using Skyline.Content.Missions.Shared;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Time;
using Skyline.Metagame.Core.Configuration.Skills;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Presentation.Animation;
using Skyline.Services.Audio;
using Skyline.Skills.Framework;
using Skyline.TestSupport;
using Skyline.Units;

namespace Skyline.Content.Tests;

/// <summary>Names every sound and animator trigger that content refers to and that does not exist.</summary>
public sealed class ContentReferenceTests
{
    private readonly Cast _cast = new();
    private readonly ConfigData _content;

    public ContentReferenceTests() => _content = ConfigurationAssets.Create(new SoundCatalogue(), () => _cast, PhraseBook.Load);

    [Fact]
    public void Every_mission_can_be_laid_out()
    {
        using var game = new Runtime(new ManualTimeSource());
        WorldLayers.NameAll(game.Physics.Layers);
        var missions = new MissionCatalogue(_content.LevelsGenerator.Units, _cast, PhraseBook.Load());
        Assert.All(missions.Templates, static asset => asset.GameObject.Build());
    }

    [Fact]
    public void Every_sound_exists()
    {
        var inSettings = ObjectGraph.Find<SoundKey>(_content).Select(found => (Key: found.Value.Key, found.Path));
        var inUnits = _content.LevelsGenerator.Units.AllUnits.Select(unit => (Key: unit.DeathSound, Path: unit.SecretUniqueKey));
        var inClips =
            from clip in ObjectGraph.Find<SkeletalClip>(_cast.AnimationSets.ToArray())
            from clipEvent in clip.Value.Events.ToArray()
            where clipEvent.Name == "PlaySFX"
            select (Key: clipEvent.Argument as string ?? $"{clipEvent.Argument}, which is no key", Path: clip.Value.Name);
        var used = inSettings.Concat(inUnits).Concat(inClips).Where(sound => !string.IsNullOrEmpty(sound.Key)).ToList();

        Assert.NotEmpty(used);
        AssertNone(used.Where(sound => _content.SoundsDatabase.Sounds.All(known => known.Key != sound.Key)).Select(sound => $"{sound}"));
    }

    [Fact]
    public void Every_unit_has_a_clip_for_each_trigger_of_its_skills()
    {
        var used = (
            from unit in _content.LevelsGenerator.Units.AllUnits
            let decoder = _content.SkillDecoders.SkinDecoders.FirstOrDefault(decoder => decoder.Preset == unit)
            from trigger in ObjectGraph.Find<AnimatorTriggerInfo>((object?)decoder ?? unit)
            where trigger.Value.ParameterName != ""
            select (Avatar: _cast[unit.Skin.Name], Trigger: trigger.Value, trigger.Path)).ToList();

        Assert.NotEmpty(used);
        AssertNone(
            from use in used
            where !use.Avatar.Animations.Actions.Any(a => (a.Trigger, a.Variant) == (use.Trigger.ParameterName, use.Trigger.ParameterValue))
            select $"{use.Avatar.Name} lacks {use.Trigger} of {use.Path}");
    }

    [Fact]
    public void Every_skill_that_a_hero_looks_up_can_be_obtained_and_has_a_key_of_its_own()
    {
        var faults = new List<string>();
        foreach (var hero in _content.SkillDecoders.SkinDecoders)
        {
            var entries = hero.Decoder!.DecodedSkills.SelectMany(static entry => entry.SkillLevels).ToList();
            var obtainable = entries.SelectMany(static entry => entry.ActiveSkills)
                .Concat(hero.Preset!.Skills.ActiveSkills.Select(static innate => innate.SkillModel)).Distinct().ToList();
            var lookedUp = obtainable.SelectMany(static skill => skill.SubSkills)
                .Concat(hero.ActiveSkillsSequence.SkillsExecutionOrderByFamily.SelectMany(static button => button.Sequence));
            var sameKey = obtainable.Concat<SkillModel>(entries.SelectMany(static entry => entry.PassiveSkills)).Distinct()
                .CountBy(static skill => skill.SkillKey).Where(static key => key.Value > 1);
            faults.AddRange(lookedUp.Except(obtainable).Select(skill => $"{hero.Preset.Id} never gets {skill.SkillKey}"));
            faults.AddRange(sameKey.Select(key => $"{hero.Preset.Id} has {key.Value} skills named {key.Key}"));
        }

        AssertNone(faults);
    }

    [Fact]
    public void Every_phrase_exists()
    {
        var phrases = PhraseBook.Load();
        var used = ObjectGraph.Find<LocalizationId>(_content).ToList();
        Assert.NotEmpty(used);
        AssertNone(used.Where(found => phrases.GetFrase($"{found.Value}") is null).Select(static found => $"{found.Value} of {found.Path}"));
    }

    [Fact]
    public void Every_skill_that_is_for_sale_is_known_to_a_hero()
    {
        var known = _content.SkillDecoders.SkinDecoders.SelectMany(static hero => hero.Decoder!.DecodedSkills).Select(static skill => skill.Id);
        AssertNone(ObjectGraph.Find<SkillConfigBase>(_content).Select(static skill => skill.Value.Id).Except(known).Select(static id => $"{id}"));
    }

    private static void AssertNone(IEnumerable<string> faults)
    {
        var lines = string.Join('\n', faults);
        Assert.True(lines == "", lines);
    }
}
