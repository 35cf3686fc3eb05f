using System.Numerics;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Tests.Ui.Framework;
using Skyline.TestSupport;

namespace Skyline.Tests.Ui.Hud;

public sealed class HudSpaceTests : IDisposable
{
    private readonly WindowStage _stage = new(more: new NoPlayer());

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Whoever_appears_makes_way_for_a_higher_rank_and_for_what_already_shows()
    {
        var (late, early, bar) = (Add(SignRank.Marker), Add(SignRank.Marker), Add(SignRank.Bar));
        late.IsShown = false;
        bar.IsShown = false;
        _stage.Play(1f);
        late.IsShown = true;
        _stage.Play(1f);
        Assert.Equal((true, false), (early.IsAtHome, late.IsAtHome));

        bar.IsShown = true;
        _stage.Play(1f);
        Assert.Equal((true, false, false), (bar.IsAtHome, early.IsAtHome, late.IsAtHome));
    }

    [Fact]
    public void A_sign_without_room_steps_back_until_it_has_some()
    {
        var (first, second) = (Add(SignRank.Marker), Add(SignRank.Marker, reach: 0f));
        _stage.Play(1f);
        Assert.True(second is { IsAtHome: true, Sight: < 1f });

        first.IsShown = false;
        _stage.Play(1f);
        Assert.Equal(1f, second.Sight);
    }

    [Theory]
    [InlineData(-80f, 380f)]
    [InlineData(-150f, -150f)]
    public void A_sign_that_made_way_changes_sides_once_the_other_one_is_clearly_nearer(float place, float expected)
    {
        var (wide, sign) = (Add(SignRank.Bar), Add(SignRank.Marker, reach: 700f));
        wide.Size = new Vector2(500f, 900f);
        for (var x = 50f; x >= place; x -= 10f)
        {
            sign.Place = new Vector2(x, 0f);
            _stage.Play(0.2f);
        }

        _stage.Play(1f);
        Assert.Equal(expected, sign.Shift.X, 1f);
    }

    [Fact]
    public void A_sign_that_fails_is_logged_and_the_later_ones_take_their_places()
    {
        using var log = new LogLines();
        Add(SignRank.Danger).Fails = true;
        var later = Add(SignRank.Marker);
        _stage.Play(0.1f);
        Assert.Equal(1f, later.Sight);
        Assert.Contains(log, static line => line.Contains("Error: Note of 'Sign'", StringComparison.Ordinal));
    }

    [Fact]
    public void A_crowd_of_signs_leaves_no_garbage()
    {
        // The stand-ins for the game's services leave some.
        var without = MeasureGarbage();
        for (var i = 0; i < 40; i++)
        {
            Add((SignRank)(i % 7));
        }

        _stage.Play(1f);
        Assert.Equal(without, MeasureGarbage());

        long MeasureGarbage() => Garbage.Of(() => _stage.Container.Resolve<HudSpace>().AfterCamerasTick());
    }

    private Note Add(SignRank rank, float reach = 500f)
    {
        var template = new Template<Note>("Sign", () => new SceneObject("Sign").Add(new Note(rank, reach)).Object);
        return _stage.Container.InstantiateTemplate(template);
    }

    private sealed class Note(SignRank rank, float reach) : WorldSign
    {
        public override SignRank Rank => rank;

        public bool IsShown { get; set; } = true;

        public bool Fails { get; set; }

        public float Sight { get; private set; }

        public Vector2 Place { get; set; }

        public Vector2 Size { get; set; } = new(100f, 40f);

        public Vector2 Shift => Offset;

        public bool IsAtHome => Offset.Length() < 1f;

        public override void TakePlace()
        {
            if (Fails)
            {
                throw new InvalidOperationException("It fails.");
            }

            if (IsShown)
            {
                Settle(Rect.Around(Place, Size), new Vector2(reach));
            }
            else
            {
                Leave();
            }

            Sight = Opacity;
        }
    }
}
