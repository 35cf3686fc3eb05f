using Skyline.Content.Audio;
using Skyline.Content.Characters.Ombry;
using Skyline.Content.Characters.Townsfolk;
using Skyline.Content.Enemies.Bosses.Bastorn;
using Skyline.Content.Enemies.Bosses.Biggy;
using Skyline.Content.Enemies.Bosses.Dravmor;
using Skyline.Content.Enemies.Bosses.Morgen;
using Skyline.Content.Enemies.Bosses.Sirrowe;
using Skyline.Content.Enemies.Crusher;
using Skyline.Content.Enemies.Grappler;
using Skyline.Content.Enemies.Gunner;
using Skyline.Content.Enemies.Jock;
using Skyline.Content.Enemies.Punk;
using Skyline.Content.Enemies.Swat;
using Skyline.Content.Enemies.Thug;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Content.Cutscenes.Shared;

/// <summary>A character as cutscenes cast it: its appearance, the phrase of its name, and its voice.</summary>
internal sealed record Role(string Appearance, string Name, SoundDefinition Voice)
{
    public static readonly Role Velkar = new("velkar_default", "hero.Velkar.name", CutsceneSounds.MiddleVoice);
    public static readonly Role Quillon = new("quillon_default", "hero.Quillon.name", CutsceneSounds.MiddleVoice);
    public static readonly Role Gromdar = new("gromdar_default", "cutscene.name.Gromdar", CutsceneSounds.LowVoice);
    public static readonly Role Tolvark = new("tolvark_default", "cutscene.name.Tolvark", CutsceneSounds.LowVoice);
    public static readonly Role Valdric = new("valdric_default", "cutscene.name.Valdric", CutsceneSounds.LowVoice);
    public static readonly Role Ylvra = new("ylvra_default", "cutscene.name.Ylvra", CutsceneSounds.HighVoice);
    public static readonly Role Ombry = new(OmbryDefinition.Name, Speakers.Dispatcher, CutsceneSounds.HighVoice);
    public static readonly Role Cook =
        new(TownsfolkDefinition.Cook.ToString(), "cutscene.name.Stallholder", CutsceneSounds.LowVoice);

    /// <summary>Has no lines.</summary>
    public static readonly Role Courier =
        new(TownsfolkDefinition.Courier.ToString(), Speakers.Of(TownsfolkDefinition.Courier), CutsceneSounds.MiddleVoice);

    public static readonly Role Radio = Ombry with { Voice = RadioSounds.RadioCall };
    public static readonly Role Guard = Of(SwatDefinition.Id, "Guard", CutsceneSounds.MiddleVoice);
    public static readonly Role Grappler = Of(GrapplerDefinition.Id, "Guard", CutsceneSounds.MiddleVoice);
    public static readonly Role Driver = Of(GunnerDefinition.Pistol, "Driver", CutsceneSounds.MiddleVoice);
    public static readonly Role Biggy = Of(BiggyDefinition.Id, "Biggy", CutsceneSounds.LowVoice);
    public static readonly Role Morgen = Of(MorgenDefinition.Id, "Morgen", CutsceneSounds.HighVoice);
    public static readonly Role Bastorn = Of(BastornDefinition.Id, "Bastorn", CutsceneSounds.LowVoice);
    public static readonly Role Sirrowe = Of(SirroweDefinition.Id, "Sirrowe", CutsceneSounds.HighVoice);
    public static readonly Role Dravmor = Of(DravmorDefinition.Id, "Dravmor", CutsceneSounds.MiddleVoice);

    /// <summary>Dravmor's people: one of each of many kinds.</summary>
    public static IReadOnlyList<Role> Staff =>
    [
        Guard, Grappler, Driver,
        .. new[] { ThugDefinition.Red, CrusherDefinition.Id, PunkDefinition.Id, JockDefinition.City, ThugDefinition.Blue }.Select(
            static enemy => Of(enemy, "Guard", CutsceneSounds.MiddleVoice)),
    ];

    /// <summary>The hero whom the story is about.</summary>
    public static CharacterId Lead => new("Velkar");

    private static Role Of(UnitId enemy, string name, SoundDefinition voice) => new(enemy.ToString(), $"cutscene.name.{name}", voice);
}
