/*
 * Fills a GameState with fixed counts of heroes, opened loot, tutorials, undelivered drops and
 * frame statistics. Make builds the whole state, while Skills and Names supply numbered entries
 * such as Hero2_Skill4. Except for the drops' random ids, each call gives the same content, so its
 * size is comparable between runs.
 */
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.Benchmarks.Game;

/// <summary>Makes the saved game of somebody who has played through everything.</summary>
internal static class FullGame
{
    public static GameState Make()
    {
        var game = new GameState { DeviceId = "device", ClientVersion = "3.28.0" };
        game.Inventory.Cash.Add(new Cash(125_000));

        // Each of the six heroes gets 25 skills of his own and 8 gadgets with 5 each, 65 in all,
        // which makes 390 skill entries in the state.
        for (var hero = 0; hero < 6; hero++)
        {
            var id = new CharacterId($"Hero{hero}");
            game.Inventory.CharacterShards.Add(new CharacterShards(id, 10 + hero));
            game.CharacterSet.CharacterHealthSet.Add(new CharacterHealthState { Id = id, HealthNormalized = 1 });
            game.CharacterSet.Characters.Add(new CharacterState
            {
                Id = id,
                Level = 20,
                Skills = Skills(id, 25),
                GadgetSet =
                {
                    Gadgets =
                    [
                        .. Names("Gadget", 8).Select(gadget => new GadgetState { Id = new GadgetId(gadget), Skills = Skills(id, 5) }),
                    ],
                },
                SkinSet = { Skins = [.. Names("Skin", 6).Select(skin => new CharacterSkinState { Id = new CharacterSkinId(skin) })] },
            });
        }

        for (var scene = 0; scene < 6; scene++)
        {
            game.LootBoxProgressState.OpenedChest[$"City{scene}"] = [.. Enumerable.Range(0, 150)];
            game.LootBoxProgressState.OpenedGraffiti[$"City{scene}"] = [.. Enumerable.Range(0, 60)];
        }

        game.TutorialProgress.CompletedSequences.AddRange(Names("Tutorial", 60));
        // One chest result holds 20 items, with cash from 1 to 20.
        game.NotConsumedContent.ChestDropResults.Add(new ChestDropResult(
            new ChestId("Golden"),
            Enumerable.Range(1, 20).Select(amount =>
                new ChestDropItem(Guid.NewGuid(), new ContentItem(new ResourceContent(new Cash(amount)), Rarity.Rare)))));

        for (var level = 1; level <= 120; level++)
        {
            // Gives the values 0 to 6 in turn: level 7 gets 0, level 120 gets 1.
            game.InternalStats.SlowFrameRatio[level] = level % 7;
        }

        return game;
    }

    /// <summary>
    /// The names depend only on the owner and the number, so a hero's gadgets repeat the ids of his
    /// first five skills.
    /// </summary>
    private static List<SkillState> Skills(CharacterId owner, int count) =>
        [.. Names($"{owner}_Skill", count).Select(skill => new SkillState { Id = new SkillId(skill), Level = new(3) })];

    /// <summary>
    /// Numbers start at 0 and the sequence is lazy; callers spread it or add it to a list.
    /// </summary>
    private static IEnumerable<string> Names(string kind, int count) => Enumerable.Range(0, count).Select(number => $"{kind}{number}");
}
