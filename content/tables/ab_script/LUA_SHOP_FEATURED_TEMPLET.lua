-- What the front page advertises. It shows the first that can be bought, as many as FeaturedListExhibitCount.
SHOP_FEATURED_TEMPLET = {}

for order, product in ipairs({ 3001, 4005, 3201, 3202, 3203, 3204, 3002, 3007, 3004, 3006, 3003 }) do
    SHOP_FEATURED_TEMPLET[order] = { m_PackageID = product, m_PackageGroupID = "FRONT", m_OrderList = order }
end
