using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Typography;
using Skyline.Localization;

namespace Skyline.Content.Missions.Props;

/// <summary>What a meeting's board says, to be read from afar and in the player's language.</summary>
internal sealed class Agenda(WorldSprite writing, LocalizedFrasesDatabase phrases) : Component
{
    private const float Margin = 90f;

    private Texture? _adjourned;
    private bool _isAdjourned;

    /// <summary>Returns what writes it on a board.</summary>
    public static Action<SceneObject> CreateWriter(LocalizedFrasesDatabase phrases) => board =>
    {
        var place = new SceneObject("Writing", board);
        place.LocalPosition = new(0f, 2.2f, 0.1f);
        place.LocalRotation = Maths.Euler(0f, 180f, 0f);
        var writing = place.Add(new WorldSprite { IsFixed = true, Size = new Vector2(3.6f, 2.4f) });
        board.Add(new Agenda(writing, phrases));
    };

    public void Adjourn()
    {
        _isAdjourned = true;
        writing.Texture = _adjourned;
    }

    protected override void OnCreated()
    {
        Write();
        phrases.AddSetLanguageEvent(Write);
    }

    protected override void OnDestroyed() => phrases.RemoveSetLanguageEvent(Write);

    private void Write()
    {
        var language = LanguageController.Language;
        var open = Create(language, isAdjourned: false);
        var adjourned = _adjourned = Create(language, isAdjourned: true);
        writing.Texture = _isAdjourned ? adjourned : open;

        // Painting takes longer than a frame.
        Runtime.Tasks.Run(Task.Run(() => Array.ForEach([open, adjourned], static texture => texture.Generate())), "Writing the agenda");
    }

    private Texture Create(SystemLanguage language, bool isAdjourned) =>
        new("Agenda", 768, 512, () => Paint(key => phrases.GetFrase($"agenda.{key}")!.GetValueByLang(language), isAdjourned).Pixels);

    private static Texture Paint(Func<string, string> read, bool isAdjourned)
    {
        var (ink, red) = (Color.Hex(0x27394B), Color.Hex(0xD9513C));
        var painter = new TexturePainter(new Texture("Agenda", 768, 512)).Rectangle(0f, 0f, 768f, 512f, Color.Hex(0xF7F2E4))
            .Text(read("title"), Fonts.Bold, 110f, new(384f, 80f), ink).Rectangle(Margin, 142f, 588f, 8f, ink);
        AddItem("1", 84f, 210f, ink);
        AddItem("2", 84f, 315f, ink);
        AddItem("3", 104f, 430f, red);
        return !isAdjourned ? painter.Texture : painter.Rectangle(20f, 158f, 728f, 212f, red)
            .Rectangle(34f, 172f, 700f, 184f, Color.Hex(0xFBE9DC)).Text(read("adjourned"), Fonts.Bold, 112f, new(384f, 264f), red).Texture;

        void AddItem(string number, float size, float y, Color color)
        {
            var text = $"{number}  {read(number)}";
            var width = text.Sum(static letter => Fonts.Bold.Advance(Fonts.Bold.File.GlyphOf(letter))) * size;
            painter.Text(text, Fonts.Bold, size, new(Margin + width * 0.5f, y), color);
        }
    }
}
