/*
 * Checks a configuration in two stages and gathers readable faults instead of stopping at the
 * first one. DocumentWalk looks for missing values, duplicates and dangling ids; only when it
 * finds none do the rule checks run, as they read nested members without null tests. Those checks
 * add to one list kept by a private instance, which lives for a single FindFaults call.
 * ThrowIfFaulty turns a non-empty list into one exception, and FindReferences exposes the walk's
 * references of a chosen id type.
 */
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.Configuration.Validation;

/// <summary>Validates a game configuration and reports the path of each error.</summary>
public sealed class GameConfigCheck
{
    private readonly GameConfig _config;
    private readonly List<string> _faults = [];

    private GameConfigCheck(GameConfig config) => _config = config;

    public static IReadOnlyList<string> FindFaults(GameConfig config)
    {
        var check = new GameConfigCheck(config);
        check._faults.AddRange(new DocumentWalk(config).FindFaults());
        if (check._faults.Count == 0)
        {
            check.FindAll();
        }

        return check._faults;
    }

    /// <summary>The paths that reference an asset by such an id, for checking against the asset database.</summary>
    public static IEnumerable<(string Path, string Id)> FindReferences<TId>(GameConfig config) =>
        new DocumentWalk(config).References
            .Where(reference => reference.Kind == typeof(TId))
            .Select(reference => (reference.Path, reference.Id));

    /// <exception cref="ConfigurationException">Names all faults.</exception>
    public static void ThrowIfFaulty(GameConfig config)
    {
        var faults = FindFaults(config);
        if (faults.Count > 0)
        {
            throw new ConfigurationException(string.Join("; ", faults));
        }
    }

    private void FindAll()
    {
        CheckHeroesAndSkills();
        CheckPacks();
        CheckCampaign();
        CheckProgressions();

        foreach (var quality in Enum.GetValues<QualityLevel>())
        {
            // A count of exactly 1 catches both a missing entry and a repeated one.
            Expect(
                _config.QualitySettings.PerformanceSettingsSet.Count(settings => settings.QualityLevel == quality) == 1,
                $"QualitySettings.PerformanceSettingsSet needs one entry for {quality}");
        }
    }

    private void CheckHeroesAndSkills()
    {
        Expect(_config.SquadConfig.MembersAmountLimit > 0, "SquadConfig.MembersAmountLimit must be above 0");
        ExpectSome(_config.CharacterSet, "CharacterSet");
        foreach (var hero in _config.CharacterSet)
        {
            ExpectSome(hero.DefaultSkills, $"CharacterSet[{hero.Id}].DefaultSkills");
            // Level numbers start at 0 for heroes and skills, but at 1 for district progressions.
            ExpectNoGap(hero.Levels.Select(entry => entry.Level), first: 0, $"CharacterSet[{hero.Id}].Levels");
        }

        foreach (var skill in _config.CharacterSkillSet)
        {
            ExpectNoGap(skill.Levels.Select(entry => entry.Level), first: 0, $"CharacterSkillSet[{skill.Id}].Levels");
        }

        foreach (var skill in _config.GadgetSkillSet)
        {
            ExpectNoGap(skill.Levels.Select(entry => entry.Level), first: 0, $"GadgetSkillSet[{skill.Id}].Levels");
        }

        var sequences = _config.CharacterUnlockSequenceSet;
        Expect(
            sequences.Items.Exists(sequence => sequence.Id == sequences.DefaultSequenceId),
            $"CharacterUnlockSequenceSet.DefaultSequenceId names no sequence: '{sequences.DefaultSequenceId}'");
    }

    private void CheckPacks()
    {
        foreach (var pack in _config.ContentPackSet)
        {
            var path = $"ContentPackSet[{pack.Id}]";
            ExpectSome(pack.DropSet, $"{path}.DropSet");
            foreach (var drop in pack.DropSet)
            {
                ExpectSome(drop.ContentDrop, $"{path}.DropSet[{drop.Rarity}].ContentDrop");
            }

            // A pack that drops everything makes no draw, so its count and rarity tables are not
            // checked.
            if (!pack.DropAll)
            {
                ExpectChoice(pack.DropCountSet.Select(count => count.Weight), $"{path}.DropCountSet");
                ExpectChoice(pack.DropRaritySet.Select(rarity => rarity.Weight), $"{path}.DropRaritySet");
                CheckDrops(pack, path);
            }
        }

        ExpectSome(_config.CashIconSet, "CashIconSet");
        ExpectSome(_config.DailyRewards.RewardSets, "DailyRewards.RewardSets");
        // The list pattern also fixes the length: 5, 3, 1 passes, while 5, 3 or 5, 0, 1 fails.
        Expect(_config.DynamicReward.BaseCaseDropChance is [> 0, > 0, > 0], "DynamicReward.BaseCaseDropChance needs 3 weights above 0");
        Expect(_config.DynamicReward.BossCaseDropChance is [> 0, > 0], "DynamicReward.BossCaseDropChance needs 2 weights above 0");
    }

    /// <summary>One opening never drops two contents of a kind, so each rarity needs as many kinds as can be rolled.</summary>
    private void CheckDrops(ContentPackConfig pack, string path)
    {
        // DefaultIfEmpty turns an empty list into 0, where Max alone would throw; counts of 1 and
        // 3 give 3, so a rarity with 2 kinds is then a fault.
        var most = pack.DropCountSet.Select(count => count.Count).DefaultIfEmpty().Max();
        foreach (var rarity in pack.DropRaritySet.Select(drawn => drawn.Rarity))
        {
            var kinds = new List<IContent>();
            // Drop sets of the same rarity are pooled before their kinds are counted.
            foreach (var drop in pack.DropSet.Where(drop => drop.Rarity == rarity).SelectMany(drop => drop.ContentDrop))
            {
                // A drop of weight 0 adds no kind, and IsMatch ignores the level, so one hero at
                // levels 1 and 5 counts once.
                if (drop.Weight > 0 && !kinds.Exists(kind => kind.IsMatch(drop.Content)))
                {
                    kinds.Add(drop.Content);
                }
            }

            Expect(kinds.Count >= most, $"{path} may draw {most} kinds of content, but its DropSet[{rarity}] has {kinds.Count}");
        }
    }

    private void CheckCampaign()
    {
        var campaign = _config.Campaign;
        ExpectSome(campaign.CaseRewardSet, "Campaign.CaseRewardSet");
        ExpectSome(campaign.BossCaseRewardSet, "Campaign.BossCaseRewardSet");
        ExpectSome(_config.SideMissionMetaConfig.CaseRewardSet, "SideMissionMetaConfig.CaseRewardSet");
        ExpectFromStart(campaign.ChestRewardSet.Select(reward => reward.CampaignLevel), "Campaign.ChestRewardSet");
        ExpectFromStart(campaign.BossChestRewardSet.Select(reward => reward.CampaignLevel), "Campaign.BossChestRewardSet");
        ExpectFromStart(_config.WelcomeChestSet.Select(chest => chest.CampaignLevel), "WelcomeChestSet");
        ExpectFromStart(_config.GoldenChestSet.Select(chest => chest.CampaignLevel), "GoldenChestSet");

        ExpectSome(_config.EnemySet, "EnemySet");
        foreach (var table in _config.EnemySet)
        {
            ExpectFromStart(table.StatSet.Select(step => step.CampaignLevel), $"EnemySet[{string.Join(", ", table.Units)}].StatSet");
        }

        // Tables are flattened first, so a unit is caught whether it repeats within one table or
        // across two, and gets one fault however often it occurs.
        var units = _config.EnemySet.SelectMany(table => table.Units);
        foreach (var twice in units.GroupBy(unit => (string)unit).Where(unit => unit.Count() > 1))
        {
            _faults.Add($"EnemySet has '{twice.Key}' twice");
        }
    }

    private void CheckProgressions()
    {
        // The city, the migrations and the unlock screens name these two.
        foreach (var id in new[] { DistrictId.Business, DistrictId.Chinatown })
        {
            Expect(_config.DistrictSet.Any(district => district.Id == id), $"DistrictSet lacks {id}");
        }

        foreach (var district in _config.DistrictSet)
        {
            // A progression is keyed by DistrictId, which the walk records as a reference and not
            // as an Id, so a second entry for a district is caught here.
            Expect(
                _config.DistrictProgressionSet.Count(progression => progression.DistrictId == district.Id) == 1,
                $"DistrictProgressionSet needs one entry for {district.Id}");
        }

        foreach (var progression in _config.DistrictProgressionSet)
        {
            var path = $"DistrictProgressionSet[{progression.DistrictId}].Levels";
            ExpectNoGap(progression.Levels.Select(entry => entry.Level), first: 1, path);
            ExpectRising(progression.Levels.Select(entry => entry.ExperienceRequired), $"{path}.ExperienceRequired");
            // The pattern is false for a null reward and for a TemporaryCharacterContent, so only
            // highlighted permanent heroes need a stand at their level.
            foreach (var hero in progression.Levels.Where(static entry =>
                entry is { IsHighlighted: true, MainRewardContent.Content: CharacterContent }))
            {
                Expect(
                    progression.UnitStandConfig.UnitStandVisualConfig.Any(stand => stand.Level == hero.Level),
                    $"{path}[{hero.Level}] highlights a hero without a stand");
            }
        }
    }

    /// <summary>
    /// Records the fault and carries on, so one run can list several faults. The message is built
    /// before the call even when the rule holds, so it must not read anything that the rule is
    /// meant to protect.
    /// </summary>
    private void Expect(bool isSound, string fault)
    {
        if (!isSound)
        {
            _faults.Add(fault);
        }
    }

    private void ExpectSome<T>(IReadOnlyCollection<T> list, string path) => Expect(list.Count > 0, $"{path} is empty");

    /// <summary>
    /// An empty list and one with only zero weights both sum to 0 and fail.
    /// </summary>
    private void ExpectChoice(IEnumerable<int> weights, string path) => Expect(weights.Sum() > 0, $"{path} has nothing to draw");

    private void ExpectNoGap(IEnumerable<int> levels, int first, string path)
    {
        var found = levels.ToList();
        // Order matters as well as content: from 0, the levels 0, 1, 2 pass, while 0, 2 and 1, 0
        // and an empty list fail.
        Expect(
            found.Count > 0 && found.SequenceEqual(Enumerable.Range(first, found.Count)),
            $"{path} must be numbered from {first} without gaps, not {string.Join(", ", found)}");
    }

    private void ExpectRising(IEnumerable<int> numbers, string path)
    {
        var found = numbers.ToList();
        // Pairs each number with its successor: 1, 4, 4 fails on the pair 4 and 4. A list of none
        // or one has no pairs and passes.
        Expect(found.Zip(found.Skip(1)).All(pair => pair.First < pair.Second), $"{path} must rise, not be {string.Join(", ", found)}");
    }

    /// <summary>Such a list is searched for the last entry that a campaign level has reached, from the first level on.</summary>
    private void ExpectFromStart(IEnumerable<int> campaignLevels, string path)
    {
        var found = campaignLevels.ToList();
        // With a first campaign level of 1, entries at 1, 5, 9 pass and 2, 5 fail, as level 1
        // would find nothing. Since the list must also rise, testing the first entry is enough. An
        // empty list gets this fault alone.
        Expect(found.Count > 0 && found[0] <= _config.GameSettings.FirstCampaignLevel, $"{path} has nothing for the first campaign level");
        ExpectRising(found, $"{path}.CampaignLevel");
    }
}
