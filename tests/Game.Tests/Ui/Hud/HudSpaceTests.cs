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
        (late.IsShown, bar.IsShown) = (false, false);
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

        public bool IsAtHome => Offset.Length() < 1f;

        public override void TakePlace()
        {
            if (Fails)
            {
                throw new InvalidOperationException("It fails.");
            }

            if (IsShown)
            {
                Settle(Rect.Around(Vector2.Zero, new Vector2(100f, 40f)), new Vector2(reach));
            }
            else
            {
                Leave();
            }

            Sight = Opacity;
        }
    }
}
