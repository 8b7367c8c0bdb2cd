namespace Velmora.Game.Store.Native;

/// <summary>What goes to the server and what comes from there, and the orders that stay on the disk until they are finished.</summary>
public sealed partial class NativeGpPaymentsService
{
    /// <summary>A question to the server, with its members in the order in which they are sent.</summary>
    internal sealed class RequestData
    {
        public int schema_version = NativePaymentPolicy.SchemaVersion;
        public string channel = NativePaymentPolicy.Channel;
        public string action = "";
        public string owner_user_id = "";
        public string device_id = "";
        public string app_version = "";
        public string country = "";
        public int expected_user_id;
        public int amount_minor;
        public string request_id = "";
        public string sku = "";
        public string order_id = "";
        public string invoice_id = "";
        public string holder = "";
        public string environment = "";
    }

    internal sealed class Response
    {
        public bool ok;

        /// <summary>Whom the answer is for.</summary>
        public string account = "";

        /// <summary>Why the server refuses.</summary>
        public string error = "";

        /// <summary>"paid" or "delivered"; others don't matter.</summary>
        public string state = "";

        public string currency = "";
        public int amount_minor;
        public NativePaymentConfiguration? configuration;
        public Order? order;
        public List<Order> orders = [];
        public NativePaymentGrant? grant;
    }

    internal sealed class Order
    {
        public string order_id = "";
        public string request_id = "";
        public string provider = "";

        /// <summary>The product in the phone's second store.</summary>
        public string provider_sku = "";

        public string game_sku = "";
        public string environment = "";
        public string state = "";
        public string app_user_id = "";
        public string invoice_id = "";
        public string purchase_id = "";
        public string developer_payload = "";
        public int amount_minor;
        public NativePaymentGrant? reward;
    }

    /// <summary>An order for which this installation has to care.</summary>
    internal sealed class Pending
    {
        public string owner = "";
        public string account = "";

        /// <summary>Names this entry to the server.</summary>
        public string holder = "";

        /// <summary>Under this number the order is made once, however often the server is asked.</summary>
        public string request_id = "";

        public Order order = new();

        /// <summary>The store may have taken money.</summary>
        public bool started;

        /// <summary>Ended without a payment.</summary>
        public bool closed_by_sdk;

        /// <summary>The server knows that the reward has arrived.</summary>
        public bool server_acked;

        public bool environment_known;
    }

    internal sealed class PendingState
    {
        public List<Pending>? items;
    }
}
