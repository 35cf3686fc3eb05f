/*
 * Lets the player pick a hero from a column of cards and shows that hero large in the middle, with
 * name, story and meters at the right. A click on a card only sets the view model's Hero; the
 * binding of that name then passes the value to the Hero setter here, which redraws what depends
 * on the choice. The setter uses fields that Create and AddDetails fill, so the tree must be
 * complete before the first value arrives.
 */
using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Layout;
using Skyline.Localization;
using Skyline.Ui.Framework.Common.Styles;

namespace Skyline.Showroom.Gallery;

/// <summary>The gallery's list of cards, beside the hero who was chosen in it.</summary>
internal sealed class SquadView : PageView<SquadViewModel>
{
    private HeroSheet _sheet = null!;
    private Image _model = null!;
    private Image _burst = null!;
    private Label _name = null!;
    private LocalizedCanvasTextController _story = null!;
    private (Slider Might, Slider Speed, Slider Guard) _meters;

    public GalleryHero Hero
    {
        set
        {
            // One sheet serves both the large figure and the cards; the last argument picks the
            // cut, Whole here and Face in AddCard.
            _sheet.Show(_model, value, HeroSheet.Whole);
            (_name.Text, _name.Color, _burst.Color) = (value.Name, value.Color, value.Color with { A = 0.55f });
            // Only the key changes and the controller finds the text, so a hero needs a phrase
            // under gallery.story. followed by the name.
            _story.SetKey($"gallery.story.{value.Name}");
            (_meters.Might.Value, _meters.Speed.Value, _meters.Guard.Value) = (value.Might, value.Speed, value.Guard);
        }
    }

    public static Template<SquadView> Create(UiKit kit, HeroSheet sheet) => Create<SquadView>("Squad", (view, root) =>
    {
        UiKit.Backdrop(root);
        var board = view.AddContentArea(kit, root, "gallery.squad");
        // Set before the loop below, since AddCard draws each face with it.
        view._sheet = sheet;
        view._burst = UiKit.Icon(board, "Rays", kit.Icons.Rays);
        view._burst.Element.Pin(AnchorPoint.Center, 40f, -30f, 900f, 900f);
        // Starts without a picture; the Hero setter supplies it.
        view._model = UiKit.Icon(board, "Hero", null);
        view._model.Element.Pin(AnchorPoint.Center, 40f, -50f, HeroSheet.Cell.X * 1.1f, HeroSheet.Cell.Y * 1.1f);
        var list = UiKit.List(kit.Panel(board, "Heroes").Pin(AnchorPoint.TopLeft, 64f, 210f, 600f, 750f), "List", 18f);
        list.Element.Fill(new Margins(22f, 16f));
        foreach (var hero in GalleryHero.All)
        {
            view.AddCard(kit, list.Content!, hero);
        }

        view.AddDetails(kit, board);
        view.AddBackButton(kit, board);
    });

    private void AddCard(UiKit kit, Element list, GalleryHero hero)
    {
        var (card, color) = (UiKit.Node(list, hero.Name), hero.Color);
        card.SizeDelta = new Vector2(0f, 132f);
        var box = card.Object.Add<Box>();
        var button = card.Object.Add<Button>();
        // ViewModel is read when the click comes, not now, while the tree is still being built.
        button.Clicked += () => ViewModel.Hero.Value = hero;
        // Only the first card finds Focus still null, so the screen first opens with the first
        // hero's card focused.
        Focus ??= button;
        CardStyle.Apply(card.Object.Add(new ControlAppearance { Box = box }), color);
        var emblem = UiKit.Shape(card, "Emblem", new BoxStyle
        {
            Fill = ButtonStyles.Lighten(color, 0.25f),
            FillEnd = Color.Lerp(color, Palette.Ink, 0.35f),
            Radius = 14f,
            Outline = 4f,
            OutlineColor = Palette.Ink,
        });
        emblem.Pin(AnchorPoint.Left, 18f, 0f, 102f, 102f);
        // Lets clicks on the emblem through to the card, which holds the button.
        emblem.Object.Require<Box>().IsHitTestable = false;
        var face = UiKit.Icon(emblem, "Face", null);
        face.Element.Fill();
        face.Radius = 14f;
        _sheet.Show(face, hero, HeroSheet.Face);

        var title = kit.Text(card, "Name", TextRole.Title, hero.Name);
        (title.Size, title.IsWrapped) = (34f, false);
        title.Element.Pin(AnchorPoint.TopLeft, 142f, 18f, 260f, 44f);
        var rank = kit.Phrase(card, "Level", TextRole.Heading, "gallery.level", $"{hero.Level}");
        (rank.Size, rank.Alignment, rank.Color) = (24f, AnchorPoint.Right, ButtonStyles.Lighten(color, 0.35f));
        rank.Element.Pin(AnchorPoint.TopRight, 28f, 20f, 200f, 40f);
        var meter = kit.ProgressBar(card, "Progress", ButtonStyles.Lighten(color, 0.2f), Color.Lerp(color, Palette.Ink, 0.25f));
        meter.Value = hero.Progress;
        // On a card 132 high this leaves a bar of 132 - 84 - 24 = 24, below the name and to the
        // right of the emblem, which ends at 18 + 102 = 120.
        meter.Element.Fill(new Margins(148f, 84f, 34f, 24f));
    }

    private void AddDetails(UiKit kit, Element board)
    {
        var panel = kit.Panel(board, "Details").Pin(AnchorPoint.TopRight, 56f, 300f, 520f, 570f);
        var column = UiKit.Stack(panel, "Column", isColumn: true, 20f, new Margins(36f, 28f)).Fill();
        _name = kit.Text(column, "Name", TextRole.Title);
        _name.Size = 64f;
        var story = kit.Phrase(column, "Story", TextRole.Body, $"gallery.story.{GalleryHero.All[0].Name}");
        story.Alignment = AnchorPoint.TopLeft;
        // The story takes the column's spare height, so the meters and buttons below stay at the
        // bottom when a short text is shown.
        story.Object.Add(new LayoutHint { Flexible = new Vector2(0f, 1f) });
        _story = story.Object.Require<LocalizedCanvasTextController>();
        _meters = (
            Meter("gallery.might", kit.Icons.Fist, Palette.Coral, Palette.CoralDeep),
            Meter("gallery.speed", kit.Icons.Bolt, Palette.Sun, Palette.SunDeep),
            Meter("gallery.guard", kit.Icons.Heart, Palette.Teal, Palette.TealDeep));
        var row = UiKit.Stack(column, "Row", isColumn: false, 22f);
        row.SizeDelta = new Vector2(0f, 104f);
        kit.Button(row, "Upgrade", ButtonStyleType.CTA, "gallery.upgrade", kit.Icons.Plus)
            .Object.Add(new LayoutHint { Flexible = new Vector2(1f, 0f) });
        kit.IconButton(row, "Gear", ButtonStyleType.Neutral, kit.Icons.Gear).Clicked += () => ViewModel.OpenSettings.Execute();

        // Puts a bar into a labelled row and returns it, so that the Hero setter can change its
        // value later.
        Slider Meter(string key, Sprite icon, Color light, Color deep)
        {
            var meter = kit.ProgressBar(kit.Row(column, key, icon, light), "Meter", light, deep);
            meter.Element.SizeDelta = new Vector2(230f, 28f);
            return meter;
        }
    }
}
