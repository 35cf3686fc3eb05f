using Skyline.App;
using Skyline.Content.Audio;
using Skyline.Content.Characters;
using Skyline.Content.Configuration;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Content.Enemies.Bosses.Shared;
using Skyline.Content.Ui;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Storage;
using Skyline.Localization;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Units;
using Skyline.Units.Events;
using Skyline.Utilities.Pools;

namespace Skyline.Content.Startup;

/// <summary>All content of one game session.</summary>
internal sealed class GameContent
{
    private readonly Lazy<LocalizedFrasesDatabase> _phrases = new(PhraseBook.Load);
    private readonly Lazy<UiKit> _kit;
    private readonly CharacterModel[] _unitModels;

    /// <param name="cache">Cache of generated character meshes and of the music.</param>
    public GameContent(AssetCache? cache)
    {
        Sounds = new SoundCatalogue(cache);
        _kit = new Lazy<UiKit>(() => new UiKit(Phrases, new UiIcons()));
        var cast = new Lazy<Cast>(() => new Cast(cache));
        var windows = Task.Run(() => new GameWindows(Kit));
        Configuration = ConfigurationAssets.Create(Sounds, () => cast.Value, () => Phrases);
        Windows = windows.GetAwaiter().GetResult();
        Cast = cast.Value;
        var bosses = Cast.Characters.OfType<BossDefinition>().SelectMany(static boss => boss.Appearances).Select(static boss => boss.Name);
        _unitModels = [.. Configuration.LevelsGenerator.Units.AllUnits
            .Select(static unit => unit.Skin.Name).Intersect(Cast.Names).Except(bosses).Select(name => Cast[name].Model)];
    }

    public LocalizedFrasesDatabase Phrases => _phrases.Value;

    public SoundCatalogue Sounds { get; }

    public UiKit Kit => _kit.Value;

    public GameWindows Windows { get; }

    public ConfigData Configuration { get; }

    public Cast Cast { get; }

    /// <summary>JIT-compiles the game's code, first that of attacks, swings and windows, so that nothing stutters the first time.</summary>
    public void PrejitGameplay(SignalBus gameSignals)
    {
        var unitSignals = new SignalBus();
        UnitEventBus.DeclareSignals(unitSignals);
        unitSignals.Precompile();
        gameSignals.Precompile();
        Precompiler.Compile(
            typeof(IUnit).Assembly, "Skyline.Skills", "Skyline.Combat", "Skyline.Units", "Skyline.Movement", "Skyline.Presentation",
            "Skyline.Utilities.Pools", "Skyline.Utilities.Coroutines");
        Precompiler.Compile(typeof(Runtime).Assembly, "Skyline.Engine.Animation", "Skyline.Engine.Rendering.Effects");
        PhysicsWorld.Precompile();
        Precompiler.Compile(typeof(IUnit).Assembly, "Skyline.Ui");
        BindUtility.Precompile(typeof(IUnit).Assembly);
        Precompiler.Compile(typeof(GameContent).Assembly, "Skyline.Content.Ui");
        foreach (var window in (ITemplate[])[.. Windows.Components.Components, .. Windows.Screens.Screens, .. Windows.Popups.Popups])
        {
            SceneManager.WarmUp(window);
        }

        foreach (var cutscene in new CutsceneCatalogue(Cast, Phrases).Templates)
        {
            SceneManager.WarmUp(cutscene.GameObject);
        }

        Precompiler.Compile(
            typeof(IUnit).Assembly, "Skyline.Missions", "Skyline.Guidance", "Skyline.Ai", "Skyline.World", "Skyline.Metagame",
            "Skyline.Services");
        Precompiler.Compile(typeof(GameContent).Assembly, "Skyline.Content.Missions", "Skyline.Content.Enemies", "Skyline.Content.Heroes");
    }

    public IEnumerable<PoolableElementContainer> CreateCharacterPools() => Cast.Characters.SelectMany(static each => each.CreatePools());

    /// <summary>Generates what the first frame of a new game needs: the first hero's mesh and the sounds.</summary>
    public void GenerateStartupAssets() => Parallel.Invoke(_unitModels[0].Generate, Sounds.Compose);

    /// <summary>Generates everybody who may turn up at any moment; a boss waits for his mission, a skin until it is worn.</summary>
    public void GenerateAllMeshes()
    {
        Cast.Generate(_unitModels.Concat(Cast.Pedestrians.All));

        // Some aren't met for an hour. From the disk they come within a frame.
        foreach (var model in _unitModels)
        {
            model.Texture.ReleasePixels();
        }
    }
}
